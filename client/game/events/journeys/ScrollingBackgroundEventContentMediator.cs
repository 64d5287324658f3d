using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;

namespace Tessary.Client.Game.Events.Journeys;

/// <summary>The window of an event whose avatar travels through a landscape.</summary>
public sealed class ScrollingBackgroundEventContentMediator : ChestCollectingEventMediatorBase
{
    [Wired] private readonly ScrollingBackgroundChestContainer scrollingBackgroundChestContainer = null!;

    [Inject] private readonly ScrollingBackgroundAnimationFinishedSignal.Trigger animationFinished = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        scrollingBackgroundChestContainer.SetChestOpenCallback(OpenChestRewardScreen);
    }

    protected override void ChestOpenedAndCollected(ChestConfig? chestConfig, ChestRewardGroup chestGroup)
    {
        Opened = new OpenAndCollectEventRewardDialogParams(chestConfig, chestGroup);
        scrollingBackgroundChestContainer.OnChestOpenedAndCollected();
    }

    [Inject]
    private void Listen(
        TheaterEventChestRewardsDialogClosedSignal rewardsClosed, TheaterEventGrandPrizeRewardDialogClosedSignal prizeClosed,
        ScrollingBackgroundAnimationSkipButtonPressedSignal skipped)
    {
        Subscribe(rewardsClosed, () => ProgressMediator.UpdateProgressAnimated(ProgressMediator.GetCurrentProgress()));
        Subscribe(prizeClosed, SetupUI);
        Subscribe(skipped, animationFinished.Fire);
    }
}
