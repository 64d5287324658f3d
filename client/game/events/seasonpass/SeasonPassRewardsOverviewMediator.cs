/*
 * Runs the season window around the reward lane. SetupUI wires the close button and fills the lane
 * only while a season is active, and each season update restarts a countdown that closes the
 * window when the season ends. Multitouch is off from start to destruction, which affects input
 * everywhere, so OnDestroy has to turn it on again.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The window that lists the levels of the season with their rewards.</summary>
public sealed class SeasonPassRewardsOverviewMediator : AbstractSeasonPassEventContent
{
    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly SeasonPassRewardLaneMediator lane = null!;

    [Inject] private readonly IQuorStandaloneInputModule input = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        if (!SeasonPass.IsSeasonActive())
            return;
        closeButton.RemoveAllListeners();
        closeButton.Clicked += Close;
        lane.SetupUI();
    }

    protected override void OnStart() => input.IsMultitouchEnabled = false;

    protected override void OnDestroy()
    {
        // The window can be destroyed before injection has filled this field.
        if (input is not null)
            input.IsMultitouchEnabled = true;
        base.OnDestroy();
    }

    protected override void OnSeasonPassUpdated(ISeasonalEvent activeSeason) =>
        countdown.StartTimer(activeSeason.RemainingTime, countdownTimerFinished: Close);
}
