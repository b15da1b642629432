import type { ReactElement } from 'react';
import { draw } from '@/testing/draw';
import { Card } from './Card';
import { Divider } from './Divider';
import { List } from './List';
import { Result } from './Result';
import { ResultPage } from './ResultPage';

// On phones a bare number in a view ends the app.
test.each<[string, ReactElement, string]>([
  [
    'a card',
    <Card key="" extra={0}>
      {0}
    </Card>,
    '',
  ],
  ['a divider', <Divider key="">{0}</Divider>, ''],
  [
    'a list',
    <List key="" header={0}>
      <List.Item prefix={0} title={0} description={0} extra={0} footer={0}>
        row
      </List.Item>
    </List>,
    'row',
  ],
  ['a result', <Result key="" title="done" description={0} />, 'done'],
  ['a result without a status', <Result key="" status={null} title="done" />, ''],
  [
    'a result of an unknown status',
    <Result key="" status={'lost' as never} icon="icon" title="done" />,
    'done',
  ],
  ['a page of an unknown status', <ResultPage key="" status={'lost' as never} title="done" />, 'done'],
])('%s draws nothing of what says nothing', (_, element, text) => expect(draw(element).text()).toBe(text));
