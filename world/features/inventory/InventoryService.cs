namespace Tessary.World.Features;

internal static class InventoryService
{
    public static void GetItems(Turn turn, RequestInventoryServiceGetItems _) =>
        turn.Responses.Add(InventoryFeature.Describe(turn));
}
