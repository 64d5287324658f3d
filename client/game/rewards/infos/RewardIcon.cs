namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>The pictures of rewards that nobody else has one for.</summary>
public static class RewardIcon
{
    public const string
        EXPANSION = "ui/rewards/ui_reward_map_expansion",
        CLUSTERSIZE = "ui/rewards/ui_reward_clustersize",
        SCOUTING = "ui/rewards/ui_reward_scout",
        TOURNAMENT = "ui/rewards/ui_reward_tournament";
}
