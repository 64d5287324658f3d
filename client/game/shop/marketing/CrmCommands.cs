namespace Tessary.Client.Game.Shop.Marketing;

public sealed class CrmAcceptInterstitialCommand : Command<InterstitialParamData>;

public sealed class CrmRejectInterstitialCommand : Command<InterstitialParamData>;

public sealed class CrmMarkInterstitialSeenCommand : Command<InterstitialParamData>;

/// <param name="CallToAction">
/// The action to run when the player accepts the interstitial. If null, the interstitial's own action runs.
/// </param>
public sealed record InterstitialParamData(
    string TargetId, string DisplayPoint, int ButtonIndex = 0, ICrmCallToAction? CallToAction = null);
