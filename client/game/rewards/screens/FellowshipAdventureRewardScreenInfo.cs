/*
 * Supplies the reward window's contents after a Fellowship Adventure, with fixed texts, the
 * caller's rewards and an icon that may be null to show a portrait instead.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class FellowshipAdventureRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("MPE|Fellowship Adventures");

    public override string? CustomHeadline => this._("Congratulations, you’ve earned awesome rewards!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "You and your Fellowship have received the following Rewards for your collaboration in the Fellowship Adventure.");
}
