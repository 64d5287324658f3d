#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// CashShopService: the premium shop's products.
public sealed record RequestCashShopServiceGetCashShopConfig : ServerRequest<ResponseCashShopServiceGetCashShopConfig>;
public sealed class ResponseCashShopServiceGetCashShopConfig : ServerResponse<MicrosoftCashShopVO>;
public sealed record RequestCashShopServiceGetProducts : ServerRequest<ResponseCashShopServiceGetProducts>;
public sealed class ResponseCashShopServiceGetProducts : ServerResponse<CashShopVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCashShopServiceRefreshProducts : ServerResponse<CashShopVO>;

// PlayMoneyService: the game's own store, which takes play money. A payment leaves a receipt, and consuming the receipt delivers
// the purchase.
public sealed record RequestPlayMoneyServiceGetPrices : ServerRequest<ResponsePlayMoneyServiceGetPrices>;
public sealed class ResponsePlayMoneyServiceGetPrices : ServerResponse<List<PlayMoneyPriceVO>>;
public sealed record RequestPlayMoneyServicePay(string payload, string signature) : ServerRequest<ResponsePlayMoneyServicePay>;
public sealed class ResponsePlayMoneyServicePay : ServerResponse<PlayMoneyReceiptVO>;
public sealed record RequestPlayMoneyServiceGetReceipts : ServerRequest<ResponsePlayMoneyServiceGetReceipts>;
public sealed class ResponsePlayMoneyServiceGetReceipts : ServerResponse<List<PlayMoneyReceiptVO>>;
public sealed record RequestPlayMoneyServiceConsume(int receiptId) : ServerRequest<ResponsePlayMoneyServiceConsume>;
public sealed class ResponsePlayMoneyServiceConsume : ServerResponse<PlayMoneyReceiptVO>;

// InGameOfferService: offers bought with in-game currency.
public sealed record RequestInGameOfferServiceBuyOffer(int inGameOfferId) : ServerRequest<ResponseInGameOfferServiceBuyOffer>;
public sealed class ResponseInGameOfferServiceBuyOffer : ServerResponse<RewardVO>;
public sealed record RequestInGameOfferServiceGetOffers(int playerOfferId) : ServerRequest<ResponseInGameOfferServiceGetOffers>;
public sealed class ResponseInGameOfferServiceGetOffers : ServerResponse<List<InGameOfferVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseInGameOfferServiceUpdateInGameOffers : ServerResponse<List<InGameOfferVO>>;

// OfferService: sales that last for some days.
public sealed class ResponseOfferServiceRefreshActiveOffers : ServerResponse<List<OfferVO>>;

// VideoAdService: rewarded video ads.
public sealed record RequestVideoAdServiceBypass(string featureId, VideoAdBypassContextVO context) : ServerRequest<VoidResponse>;
public sealed record RequestVideoAdServiceFinish(string featureId, VideoAdFinishContextVO context) : ServerRequest<VoidResponse>;
public sealed record RequestVideoAdServiceGetFeatures : ServerRequest<VoidResponse>;
public sealed class ResponseVideoAdServiceGetFeatures : ServerResponse<List<VideoAdVO>>;
public sealed record RequestVideoAdServiceStart(string featureId, VideoAdContextVO context) : ServerRequest<VoidResponse>;
public sealed record RequestVideoAdServiceTrack(string featureId, VideoAdContextVO context) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseVideoAdServiceGetBuildersBonusConfig : ServerResponse<List<VideoAdBuildersBonusConfigVO>>;
public sealed class ResponseVideoAdServiceGetRewards : ServerResponse<VideoAdRewardVO>;

// Crm3Service: advertising windows (interstitials) that the server chooses for the player.
public sealed record RequestCrm3ServiceAcceptInterstitial(string targetId, string displayPoint, int? buttonIndex = 0)
    : ServerRequest<ResponseCrm3ServiceAcceptInterstitial>;
public sealed class ResponseCrm3ServiceAcceptInterstitial : ServerResponse<SuccessVO>;
public sealed record RequestCrm3ServiceMarkInterstitialSeen(string targetId, string displayPoint)
    : ServerRequest<ResponseCrm3ServiceMarkInterstitialSeen>;
public sealed class ResponseCrm3ServiceMarkInterstitialSeen : ServerResponse<SuccessVO>;
public sealed record RequestCrm3ServiceRejectInterstitial(string targetId, string displayPoint)
    : ServerRequest<ResponseCrm3ServiceRejectInterstitial>;
public sealed class ResponseCrm3ServiceRejectInterstitial : ServerResponse<SuccessVO>;
public sealed record RequestCrm3ServiceSuppressInterstitial(string targetId, string reason)
    : ServerRequest<ResponseCrm3ServiceSuppressInterstitial>;
public sealed class ResponseCrm3ServiceSuppressInterstitial : ServerResponse<SuccessVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCrm3ServiceAddInterstitial : ServerResponse<Crm3InterstitialVO>;
public sealed class ResponseCrm3ServiceExecuteCallToAction : ServerResponse<Crm3CallToActionVO>;
public sealed class ResponseCrm3ServiceGetInterstitials : ServerResponse<List<Crm3InterstitialVO>>;
public sealed class ResponseCrm3ServiceRemoveInterstitial : ServerResponse<string>;
