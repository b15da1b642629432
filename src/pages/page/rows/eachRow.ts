import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import type { ServiceFunction } from '@/utils/service';

/** The service with its rows made into what the block draws: done once, so that a further page leaves them as they are. */
export const eachRow =
  <Row, Made>(service: ServiceFunction<PagingQuery, PagedList<Row>>, make: (row: Row) => Made) =>
  async (query?: PagingQuery): Promise<ApiResponse<PagedList<Made>>> => {
    const reply = await service(query);
    if (!succeeded(reply)) return failure(reply.code, reply.msg);
    return { ...reply, result: { ...reply.result, list: listOf(reply.result.list).map(make) } };
  };
