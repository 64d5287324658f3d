namespace Tessary.Client.Game.Shop.Marketing;

public sealed class CrmAcceptInterstitialCommand : Command<InterstitialParamData>;

public sealed class CrmRejectInterstitialCommand : Command<InterstitialParamData>;

public sealed class CrmMarkInterstitialSeenCommand : Command<InterstitialParamData>;

/// <param name="CallToAction">Takes the place of the interstitial's own.</param>
public sealed record InterstitialParamData(
    string TargetId, string DisplayPoint, int ButtonIndex = 0, ICrmCallToAction? CallToAction = null);
