/*
 * Answers the client's requests about chests around the city, by listing the event's chests or by
 * opening one of the requested type, and refuses any type it does not know.
 */
namespace Tessary.World.Features;

internal static class TreasureService
{
    public static List<TreasureVO> GetCurrencyEventTreasures(Turn turn, RequestTreasureServiceGetCurrencyEventTreasures _) =>
        [.. TreasureHunts.Chests(turn.City)];

    public static List<RewardVO> OpenTreasure(Turn turn, RequestTreasureServiceOpenTreasure request) => request.type switch
    {
        TreasureHunts.OfEvent => TreasureHunts.Open(turn),
        "neighbourly_help" => Helping.OpenChest(turn),
        _ => throw new RefusalException("Nothing to open", "No such chest waits for you."),
    };
}
