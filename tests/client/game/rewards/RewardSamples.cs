using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class RewardSamples
{
    [Sample]
    public static List<IReward> Rewards(TestClient client) =>
    [
        new ReceiveResourceReward(new Resource(ResourceType.MONEY, 12_000)),
        new ReceiveResourceReward(new Resource(ResourceType.MARBLE, 60)),
        new ReceiveBuildingReward(
            client.Get<ICityEntityConfigsModelDataProvider>().GetCityEntitiesForType(CityEntityType.CULTURE)[1], 1),
        new ReceiveFellowshipExperienceReward(250),
    ];

    [Sample]
    public static IRewardScreenInfo Thanks(TestClient client) => new FellowshipAdventureRewardScreenInfo(Rewards(client), null);

    [Sample]
    public static IRewardSelectionKitItem Tome(TestClient client) => new RewardSelectionKitItem(
        new() { id = 1, amount = 1 }, client.Get<IRewardSelectionKitDataProvider>().GetConfig("tome_trade")!, 2);
}
