/*
 * Types the messages for player trades, the wholesaler and hired merchants. The TradeService calls
 * mostly name an answer class of their own. The MerchantService calls all name VoidResponse, and
 * the merchants' state is typed only in ResponseMerchantServiceUpdateMerchants, which no request
 * names.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// TradeService: trades between players and with the wholesaler.
public sealed record RequestTradeServiceAcceptNpcOffer(int offerId) : ServerRequest<ResponseTradeServiceAcceptNpcOffer>;
/// <summary>
/// Same payload type as ResponseTradeServiceGetNPCOffers, so the wholesaler can be redrawn from
/// this answer without asking again.
/// </summary>
public sealed class ResponseTradeServiceAcceptNpcOffer : ServerResponse<WholesalerVO>;
public sealed record RequestTradeServiceAcceptPlayerTrade(int tradeId) : ServerRequest<ResponseTradeServiceAcceptPlayerTrade>;
/// <summary>
/// Accepting or cancelling a trade yields only a bool, so the caller must keep the tradeId to know
/// which trade it concerns.
/// </summary>
public sealed class ResponseTradeServiceAcceptPlayerTrade : ServerResponse<bool>;
public sealed record RequestTradeServiceCancelTrade(int tradeId) : ServerRequest<ResponseTradeServiceCancelTrade>;
public sealed class ResponseTradeServiceCancelTrade : ServerResponse<bool>;
/// <summary>
/// Offer and demand have the same type, so swapping them compiles and turns the trade around. The
/// offer comes first, as in RequestMerchantServiceTrade.
/// </summary>
public sealed record RequestTradeServiceCreateTrade(CityGoodVO offer, CityGoodVO demand)
    : ServerRequest<ResponseTradeServiceCreateTrade>;
public sealed class ResponseTradeServiceCreateTrade : ServerResponse<PlayerTradeVO>;
public sealed record RequestTradeServiceGetNPCOffers : ServerRequest<ResponseTradeServiceGetNPCOffers>;
public sealed class ResponseTradeServiceGetNPCOffers : ServerResponse<WholesalerVO>;
public sealed record RequestTradeServiceGetOtherPlayersTrades : ServerRequest<ResponseTradeServiceGetOtherPlayersTrades>;
public sealed class ResponseTradeServiceGetOtherPlayersTrades : ServerResponse<List<PlayerTradeVO>>;
public sealed record RequestTradeServiceGetOwnPlayerTrades : ServerRequest<ResponseTradeServiceGetOwnPlayerTrades>;
public sealed class ResponseTradeServiceGetOwnPlayerTrades : ServerResponse<List<PlayerTradeVO>>;
public sealed record RequestTradeServiceUpdateTrades : ServerRequest<VoidResponse>;

// MerchantService: merchants whom the player can hire for some days to exchange goods.
public sealed record RequestMerchantServiceFinishCooldown(int merchantId) : ServerRequest<VoidResponse>;
/// <summary>
/// Names no list as its answer, so code that waits for merchants must listen for
/// ResponseMerchantServiceUpdateMerchants.
/// </summary>
public sealed record RequestMerchantServiceGetMerchants : ServerRequest<VoidResponse>;
public sealed record RequestMerchantServiceHireMerchant(int merchantId) : ServerRequest<VoidResponse>;
public sealed record RequestMerchantServiceTrade(int merchantId, CityGoodVO offer, CityGoodVO demand)
    : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseMerchantServiceUpdateMerchants : ServerResponse<List<MerchantVO>>;
