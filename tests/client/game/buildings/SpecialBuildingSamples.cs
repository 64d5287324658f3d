/*
 * Supplies the evolving overview with a fake entity at the origin, built on a real config that is
 * looked up by base name.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class SpecialBuildingSamples
{
    [Sample("EvolvingStageOverview")]
    public static ICityEntity Evolving(TestClient client) =>
        new FakeCityEntity(
            client.Get<ICityEntityConfigsModelDataProvider>().GetEvolvingBuildingConfigByBaseName("A_All_Tortoise")!, new(0, 0));
}
