/*
 * Sends the player's answer through commands that share Param, which UpdateUIWithData must create
 * first. AcceptInterstitial sets isAccepted, and OnDestroy sends the rejection if it is not set,
 * however the window came to be destroyed.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>
/// Shows an interstitial and tells the server whether the player accepts it. Closing the window counts as a rejection.
/// </summary>
public abstract class CrmInterstitialMediatorBase : AbstractContent<ICrmInterstitial>
{
    [Wired] private readonly ButtonComponent? closeButton;

    [Inject] private readonly CrmMarkInterstitialSeenCommand markSeen = null!;
    [Inject] private readonly CrmAcceptInterstitialCommand accept = null!;
    [Inject] private readonly CrmRejectInterstitialCommand reject = null!;

    private bool isAccepted;

    protected InterstitialParamData Param { get; set; } = null!;

    protected override void UpdateUIWithData(ICrmInterstitial interstitial)
    {
        closeButton?.OverwriteOnClickListener(Close);
        Param = new InterstitialParamData(
            interstitial.TargetId, interstitial.DisplayPoints.FirstOrDefault() ?? CrmDisplayPoint.INSTANT);
        markSeen.Execute(Param);
    }

    protected void AcceptInterstitial()
    {
        if (!isAccepted)
        {
            // Set before Close, because OnDestroy would otherwise reject what was just accepted. A
            // second click only closes the window.
            isAccepted = true;
            accept.Execute(Param);
        }

        Close();
    }

    protected override void OnDestroy()
    {
        // Param is null if the window is destroyed before it received an interstitial; there is
        // nothing to reject then.
        if (!isAccepted && Param is not null)
            reject.Execute(Param);
        base.OnDestroy();
    }
}
