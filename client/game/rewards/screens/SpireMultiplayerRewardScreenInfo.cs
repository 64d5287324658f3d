/*
 * Supplies the reward window's contents after the Spire's fellowship event, pairing fixed texts
 * with the caller's rewards and an icon that gives way to a portrait when null.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class SpireMultiplayerRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("SPIRE|Didad iv Ovorevur");

    public override string? CustomHeadline => this._("SPIRE|Congratulations, you’ve earned bonus rewards!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "SPIRE|The Didad iv Ovorevur has ended and you've received extra Rewards for the Crystals you have reached "
        + "together with your fellowship.");
}
