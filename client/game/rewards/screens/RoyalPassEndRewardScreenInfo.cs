/*
 * Adds the text for a finished Royal Pass event, pointing to the inventory, to the shared title,
 * headline and portrait.
 */
namespace Tessary.Client.Game.Rewards.Screens;

public sealed class RoyalPassEndRewardScreenInfo(IReadOnlyList<IReward> rewards) : RoyalPassRewardScreenInfoBase(rewards)
{
    public override string GetRewardText() => this._(
        "ROYALPASS|The event is now over, and you have amazing rewards waiting for you. "
        + "All unclaimed rewards can be found in your inventory.");
}
