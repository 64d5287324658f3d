namespace Tessary.World.Features;

internal static class TreasureService
{
    public static List<RewardVO> OpenTreasure(Turn turn, RequestTreasureServiceOpenTreasure request)
    {
        if (request.type != "neighbourly_help" || turn.City.HelpChests == 0)
            throw new RefusalException("Nothing to open", "No such chest waits for you.");
        turn.City.HelpChests--;
        return turn.Give(Reward.Chest("neighbourly_help"));
    }
}
