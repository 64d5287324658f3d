/*
 * Answers a request for items by adding an update with an empty list.
 */
using Tessary.World.Game;

namespace Tessary.World.Services;

internal static class InventoryService
{
    public static void GetItems(Turn turn, RequestInventoryServiceGetItems _) =>
        turn.Responses.Add(new ResponseInventoryServiceUpdateItems { ResponseData = [] });
}
