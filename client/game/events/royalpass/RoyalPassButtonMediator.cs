/*
 * Fills in the purchase button of the base class with the royal pass: ownership and chest options
 * come from the active currency event, and the base class decides when to ask for them. The texts
 * and error reports are specific to this pass.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Sells the pass of the running currency event.</summary>
public sealed class RoyalPassButtonMediator : AbstractPremiumPassButtonMediator
{
    [Wired] private readonly TextWithTitleTooltip? tooltip;

    /// <summary>
    /// Without a progress property the comparison with true gives false, so the player counts as
    /// not having the pass.
    /// </summary>
    protected override bool HasPass() => CurrencyEvent.GetRoyalPassProgressProperty()?.HasRoyalPass == true;

    protected override void UpdateTooltip() => tooltip?.SetParam(new TextWithTitleTooltipParams(
        this._("ROYAL_PASS|Royal Prizes Pass"),
        this._("ROYAL_PASS|Unlocks a new set of rewards for the duration of this event.")));

    protected override IReadOnlyList<ChestConfig> GetChestOptions() => CurrencyEvent.GetRoyalPassOptions();

    protected override void TrackErrorWhenChestWasNull() => ErrorTracking.RecordException(
        "RoyalPassBuyingStartedWithoutConfig", "no royal prize chest found but button press action led here");

    protected override void TrackErrorWhenDataWasInvalid(IReadOnlyList<ChestConfig>? options)
    {
        // Without an active event, missing options are expected and not reported. During an event
        // they point to bad configuration.
        if (CurrencyEvent.IsEventActive())
        {
            ErrorTracking.RecordException(
                "RoyalPassButtonSetupFailed",
                $"Could not set up the royal pass button due to invalid data: chestCount '{options?.Count}' "
                + $"royalPassProgressEventProperty '{CurrencyEvent.GetRoyalPassProgressProperty()}' ");
        }
    }
}
