#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// DailyGiftService: the daily gift.
public sealed record RequestDailyGiftServiceCollectDailyGift : ServerRequest<ResponseDailyGiftServiceCollectDailyGift>;
public sealed class ResponseDailyGiftServiceCollectDailyGift : ServerResponse<List<RewardVO>>;
public sealed record RequestDailyGiftServiceGetDailyGift : ServerRequest<ResponseDailyGiftServiceGetDailyGift>;
public sealed class ResponseDailyGiftServiceGetDailyGift : ServerResponse<DailyGiftVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseDailyGiftServiceUpdateDailyGifts : ServerResponse<DailyGiftVO>;
