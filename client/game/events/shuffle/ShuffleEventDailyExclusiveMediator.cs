using Tessary.Client.Game.Events.Exclusives;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>Shows the exclusive reward of the day, which the server sends with the shuffle board.</summary>
public sealed class ShuffleEventDailyExclusiveMediator : DailyExclusiveMediator
{
    [Inject] private readonly IShuffleEventDataProvider board = null!;

    protected override IReward? GetDailyExclusiveReward() => board.GetDailyExclusiveReward();

    [Inject]
    private void Listen(ShuffleEventUpdatedSignal updated) => Subscribe(updated, SetupReward);
}
