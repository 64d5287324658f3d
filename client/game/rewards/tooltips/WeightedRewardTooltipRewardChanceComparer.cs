namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>
/// Sorts ordinary rewards first, then buildings, then episodic rewards, which change during an event. Among similar
/// rewards, the least likely one comes first.
/// </summary>
public sealed class WeightedRewardTooltipRewardChanceComparer : IComparer<IRewardChance>
{
    public int Compare(IRewardChance? x, IRewardChance? y) => SortKey(x).CompareTo(SortKey(y));

    private static (int, int, int) SortKey(IRewardChance? chance) =>
        chance is null ? default : (Weigh(chance.Reward.Type), Weigh(chance.Reward.InternalType()), chance.Percentage);

    private static int Weigh(string? type) => type switch
    {
        "building" => 1,
        "episodic" => 2,
        _ => 0,
    };
}
