/*
 * Builds the rows of a weighted reward tooltip under its own node. SetupRandomRewards sorts the
 * chances and puts each into the current row, and AddRow starts a new one when that is full.
 */
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Lists possible rewards with their chances.</summary>
public sealed class WeightedRewardTooltipComponent : Component
{
    [Wired] private readonly Template rewardChanceRow = null!, singleLineRow = null!;

    [Inject] private readonly Container container = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    private DividedTooltipInfoRow? row;
    private int rowCount;

    public void SetupRandomRewards(IEnumerable<IRewardChance> rewardChances)
    {
        // Descending order reverses the comparer: episodic rewards come first, then buildings,
        // then the rest, and a 40 percent chance comes before a similar one of 10 percent.
        foreach (var chance in rewardChances.OrderDescending(new WeightedRewardTooltipRewardChanceComparer()))
        {
            // The reward that starts a row decides its template.
            if (row is null || row.IsFull)
                row = AddRow(NeedsWholeRow(chance.Reward) ? singleLineRow : rewardChanceRow);
            row.AddInfoElement(infos.CreateResourceInfoFromRewardChance(chance));
        }
    }

    private static bool NeedsWholeRow(IReward reward) =>
        reward.InternalType() == "building" || reward.Type == "episodic" || reward is ReceiveGeneratedMergeable;

    private DividedTooltipInfoRow AddRow(Template template)
    {
        var added = container.Instantiate<DividedTooltipInfoRow>(template, Node);
        // The count is raised first, so the first row is number 1 and gets a background.
        added.SetBackground(++rowCount % 2 == 1);
        return added;
    }
}
