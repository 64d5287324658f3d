using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Shop.VideoAds;

[Unbuilt]
public interface ICityIncidentDataProvider
{
    /// <summary>The thanks of the incident's giver; null without an incident.</summary>
    IRewardScreenInfo? GenerateRewardScreenInfo(IReadOnlyList<IReward> rewards);
}
