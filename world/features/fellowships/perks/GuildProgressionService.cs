namespace Tessary.World.Features;

internal static class GuildProgressionService
{
    public static GuildProgressionVO GetOverview(Turn turn, RequestGuildProgressionServiceGetOverview _) =>
        Progression.Describe(turn, Membership.Own(turn));

    public static void UpgradePerk(Turn turn, RequestGuildProgressionServiceUpgradePerk request)
    {
        var own = Membership.Own(turn, Fellowship.Mage);
        Progression.Upgrade(turn, own, request.perkId, request.expectedLevel);
    }

    public static void ResetPerks(Turn turn, RequestGuildProgressionServiceResetPerks _)
    {
        var own = Membership.Own(turn, Fellowship.Archmage);
        Progression.Reset(turn, own);
    }
}
