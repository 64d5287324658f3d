/*
 * Supplies the fixed wording of the reward screen for a point's chest. The rewards go straight to
 * the base class, and each text is looked up through `_` whenever it is read.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Spire;

/// <summary>What the chest of a point held.</summary>
public sealed class SpireRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string CustomTitle => this._("SPIRE|Ancient Chest");

    public override string CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._("SPIRE|Within this antique chest you find long forgotten treasures.");
}
