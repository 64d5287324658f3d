/*
 * Announces a new chapter and its race, turning each new portrait into an UnlockPortraitReward.
 * The portraits are enumerated once, during construction, so later changes to the source sequence
 * do not alter the rewards shown.
 */
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Screens;

public sealed class NewTechTreeChapterRewardScreenInfo(IEnumerable<IPortraitConfig> newPortraits, ITechTreeSection techTreeSection) : RewardScreenInfo([.. newPortraits.Select(portrait => new UnlockPortraitReward(portrait))])
{
    public override string? CustomTitle => this._("New Chapter reached");

    public override string? CustomHeadline => this._("New Chapter reached");

    public override string GetRewardText() => this._("You have unlocked a new race - The %s.", techTreeSection.Config?.Description)
        + " " + this._("These new portraits are now available in your profile window.");
}
