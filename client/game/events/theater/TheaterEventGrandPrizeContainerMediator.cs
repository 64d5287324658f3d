using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>Updates the row of grand prizes after the player has won one.</summary>
public sealed class TheaterEventGrandPrizeContainerMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TheaterEventGrandPrizeMediator theaterEventGrandPrizeMediator = null!;
    [Wired] private readonly TextTooltip? textTooltip;
    [Wired] private readonly Node? tooltipArrow;

    [Inject] private readonly ICurrencyEventGrandPrizeDataProvider grandPrizes = null!;

    protected override void OnStart()
    {
        theaterEventGrandPrizeMediator.InitView();
        textTooltip?.SetParam(this._("EVT_THEATER|More grand prizes are available after the initial ones are completed"));
        theaterEventGrandPrizeMediator.UpdateView(0);
        UpdateArrow();
    }

    // Shows the next prize only when the window with the won prize closes, because that window covers the row of prizes.
    [Inject]
    private void Listen(TheaterEventGrandPrizeRewardDialogClosedSignal closed) => Subscribe(closed, () =>
    {
        if (!theaterEventGrandPrizeMediator.PlayGrandPrizeProgressionAnimation())
            theaterEventGrandPrizeMediator.UpdateView(0);
        UpdateArrow();
    });

    private void UpdateArrow() => tooltipArrow?.SetActive(
        grandPrizes.GetNextGrandPrizeIndex() is { } next && grandPrizes.GetAllGrandPrizeChests().Count != next + 1);
}
