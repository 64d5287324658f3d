/*
 * Supplies the reward window's contents for a player who helped with a completed Ancient Wonder
 * research; the rewards go to the base class, and the given icon replaces the quest giver's
 * portrait unless it is null.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class AncientWonderHelpRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("AW|Ancient Wonders");

    public override string? CustomHeadline => this._("Congratulations, you’ve earned a bonus reward!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "An Ancient Wonder research has been completed and you were one of the most valuable helpers! "
        + "For your great help you’ve received the following extra Reward.");
}
