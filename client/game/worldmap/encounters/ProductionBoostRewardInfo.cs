/*
 * Supplies the reward screen that announces a production boost: a fixed title and text, and the
 * boosts it was created with. The headline, image and quest giver are null.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class ProductionBoostRewardInfo(IRewardSet boosts) : IRewardScreenInfo
{
    public string? CustomTitle => this._("You got a Production Boost!");

    public string? CustomHeadline => null;

    public Sprite? MainImage => null;

    public string? QuestGiverName => null;

    public string? QuestGiverId => null;

    public IReadOnlyList<IReward> GetRewards() => [.. boosts.GetRewards()];

    public string GetRewardText() => this._("You have collected enough Relics to increase your production boost!");
}
