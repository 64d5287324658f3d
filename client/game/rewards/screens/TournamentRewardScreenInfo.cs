/*
 * Supplies the reward window's contents after a tournament, with one fixed text for both chest
 * rewards and ranking points; the caller provides the rewards and an icon, which may be null.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class TournamentRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? icon) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("FS_TOURN|Tournament");

    public override string? CustomHeadline => this._("Congratulations, you’ve earned bonus rewards!");

    public override Sprite? MainImage => icon;

    public override string GetRewardText() => this._(
        "The Tournament has ended and you and your Fellowship have received extra Rewards for your "
        + "collaboratively-achieved Chests. If you were one of the best, you even got some bonus points for the global ranking!");
}
