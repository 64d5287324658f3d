using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Lists rewards, each in the colour of its rarity.</summary>
public sealed class RewardCollectionTooltip()
    : BaseTooltipWithParam<RewardCollectionTooltip.Parameter>(DialogConstants.RewardCollectionTooltip)
{
    public readonly record struct Parameter(IReadOnlyList<IReward> Rewards, string Title);
}
