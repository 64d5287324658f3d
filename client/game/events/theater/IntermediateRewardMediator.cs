using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>A tooltip that shows an intermediate reward and how much progress the player still needs for it.</summary>
public sealed class IntermediateRewardTooltip()
    : BaseTooltipWithParam<IIntermediateReward>(DialogConstants.TheaterIntermediateRewardTooltip);

/// <summary>Shows the next intermediate reward, if there is one.</summary>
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
