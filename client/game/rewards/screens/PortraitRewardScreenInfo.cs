/*
 * Announces the portraits unlocked by finishing an Ancient Wonder, turning each into an
 * UnlockPortraitReward during construction; an empty sequence gives an empty reward list.
 */
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Screens;

public sealed class PortraitRewardScreenInfo(IEnumerable<IPortraitConfig> newPortraits) : RewardScreenInfo([.. newPortraits.Select(portrait => new UnlockPortraitReward(portrait))])
{
    public override string? CustomTitle => this._("AW|New Portrait");

    public override string? CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._(
        "AW|By finishing the construction of the Ancient Wonder, you unlocked an exclusive portrait. Why not try it out?");
}
