using Tessary.World.Game;

namespace Tessary.World.Features.Inventory;

internal static class InventoryService
{
    public static void GetItems(Turn turn, RequestInventoryServiceGetItems _) =>
        turn.Responses.Add(InventoryFeature.Describe(turn));
}
