/*
 * Gives the reward screen its texts and picture for an opened mystery chest. The rewards go
 * straight to the base class, and without a portrait the main image is null.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Spire;

public sealed class MysteryChestRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? portrait) : RewardScreenInfo(rewards)
{
    public override string CustomTitle => this._("SPIRE|Mystery Chest");

    public override string CustomHeadline => this._("Congratulations!");

    public override Sprite? MainImage => portrait;

    public override string GetRewardText() => this._("SPIRE|Within this Mystery Chest you found long forgotten treasures.");
}
