/*
 * Gives the reward screen after a purchase its own title, headline and thank-you text, looked up
 * under INGAME_OFFERS; the base class receives the rewards.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Shop.Offers;

public sealed class InGameOffersRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("INGAME_OFFERS|Exclusive Offer");

    public override string? CustomHeadline => this._("INGAME_OFFERS|Purchase complete!");

    public override string GetRewardText() => this._("INGAME_OFFERS|Thanks for your order. We hope you enjoy your item!");
}
