/*
 * Builds sample parameters for the tile event's reward dialog from the first shared sample reward
 * and a made-up event chest.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Tiles;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class TileSamples
{
    [Sample]
    public static TileEventRewardDialogParams Find(TestClient client) => new(
        [RewardSamples.Rewards(client)[0]],
        new ChestConfig("find", "Painted Urn", "", ChestType.EVENT_CHEST, "tile_amuni", 0, false));
}
