import { get } from '@/utils/service';

/** The level points that a task gives. */
export interface LevelRule {
  /** The task's key. */
  model_name: string;
  growth_value: number;
}

export const userLevelRuleService = {
  list: get<object, { list?: LevelRule[] }>('/server/userLevelRule/list'),
};
