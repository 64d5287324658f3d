namespace Tessary.Client.Game.Rewards;

/// <summary>The server's names for the types of rewards that a technology gives.</summary>
public static class ResearchRewardType
{
    public const string
        RESEARCH_REWARD_TYPE_BUILDING = "building",
        RESEARCH_REWARD_TYPE_EXPANSION = "expansion",
        RESEARCH_REWARD_TYPE_CLUSTERSIZE = "clustersize",
        RESEARCH_REWARD_TYPE_UNIT_TYPE_ID = "unit_type_id",
        RESEARCH_REWARD_TYPE_RESOURCE = "resource",
        RESEARCH_REWARD_TYPE_SPELLS = "spells",
        RESEARCH_REWARD_TYPE_PORTAL_PRODUCTION = "portal_production",
        ResearchRewardTypeAvatar = "avatar";
}
