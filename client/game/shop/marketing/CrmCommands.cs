namespace Tessary.Client.Game.Shop.Marketing;

public sealed class CrmAcceptInterstitialCommand : Command<InterstitialParamData>;

public sealed class CrmRejectInterstitialCommand : Command<InterstitialParamData>;

public sealed class CrmMarkInterstitialSeenCommand : Command<InterstitialParamData>;

/// <param name="CallToAction">What happens after the click. If null, the call to action of the interstitial is used.</param>
public sealed record InterstitialParamData(
    string TargetId, string DisplayPoint, int ButtonIndex = 0, ICrmCallToAction? CallToAction = null);
