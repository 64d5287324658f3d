using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>Tells of a reward on the way to the prizes, and how much is still to be gathered for it.</summary>
public sealed class IntermediateRewardTooltip()
    : BaseTooltipWithParam<IIntermediateReward>(DialogConstants.TheaterIntermediateRewardTooltip);

/// <summary>A sign that tells what the next reward is, for as long as there is one.</summary>
public sealed class IntermediateRewardMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly IntermediateRewardTooltip rewardTooltip = null!;

    [Inject] private readonly ITheaterEventDataProvider theater = null!;

    protected override void OnStart() => UpdateReward();

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated) => Subscribe(updated, UpdateReward);

    private void UpdateReward()
    {
        var next = theater.IsActive() ? theater.GetNextCollectableIntermediateReward(0) : null;
        rewardTooltip.Node.SetActive(next is not null);
        if (next is not null)
            rewardTooltip.SetParam(next);
    }
}
