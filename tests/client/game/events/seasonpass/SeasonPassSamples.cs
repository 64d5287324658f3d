/*
 * Supplies the season pass windows with data when they are shown as samples. Season fills the
 * models with a level, a chest with its price and reward, and a running event; Event and Bought
 * then build the parameters of two dialogs from the active season. A client that plays in the city
 * is left as it is.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class SeasonPassSamples
{
    /// <summary>
    /// Builds a new record on each access, so no two events share one.
    /// </summary>
    private static SeasonalEventVO Record => new()
    {
        eventId = 3,
        type = "seasonPass",
        subType = "season_joy",
        name = "Season of Joy",
        state = "new",
        remainingTime = 500_000,
        properties = [new SeasonPassPropertyVO { nextDailyQuestsIn = 5000, nextWeeklyQuestsIn = 50_000, weeklyQuestsTotal = 10 }],
    };

    /// <summary>The world has a season of its own.</summary>
    [Sample]
    public static void Season(TestClient client)
    {
        if (client.State == GameStateId.City)
            return;
        client.Get<ISeasonPassLevelModelDataManipulator>()
            .SetLevels([new() { subtype = "season_joy", requiredXp = 0, rewards = [] }]);
        // The id has to follow the pattern that Bought puts together from the season's subtype, or
        // that dialog would name a chest that is not registered. Rotation, cost and reward below
        // all refer to it by this id.
        var chest = new ChestConfig(
            "season_pass_option_1_season_joy", "Season Pass", "", ChestType.FEATURE_TOKEN, "season_joy", 0, false);
        client.Get<IChestsDataManipulator>().AddChestConfigs([chest]);
        client.Get<IChestsDataManipulator>().UpdateChestRotation([new ChestRotationEntry(chest.Id, chest.SubType, 0)]);
        client.Get<IChestsCostModelSetter>().AddChestCostConfig(new ChestCostConfig(
            new() { chestId = chest.Id, costs = new() { resources = new() { ["premium"] = 950 } } }));
        client.Get<IChestsRewardsModelSetter>().AddChestRewardConfig(new ChestRewardConfig(
            client.Get<IDefaultRewardVOConverter>(),
            new() { chestId = chest.Id, rewards = [new() { type = "good", subType = "season_xp", amount = 500 }] }));

        // Without a server nobody brings events.
        client.Container.Bind<SeasonalEventsModel>().To<SeasonalEventsModel>();
        // Comes after the binding, so that the model fetched here is the bound one. Once the event
        // is set, GetActiveSeason can supply it to the samples below.
        client.Get<SeasonalEventsModel>().SetSeasonalEvent(client.Get<ISeasonalEventFactory>().CreateSeasonalEvent(Record)!);
    }

    [Sample("SeasonPassStart")]
    public static ISeasonalEvent Event(TestClient client) =>
        client.Get<ISeasonPassDataProvider>().GetActiveSeason()
        ?? client.Get<ISeasonalEventFactory>().CreateSeasonalEvent(Record)!;

    [Sample("SeasonPassBuyingReward")]
    public static OpenCurrencyEventRewardDialogParams Bought(TestClient client) =>
        new(
            $"season_pass_option_1_{client.Get<ISeasonPassDataProvider>().GetActiveSeason()?.SubType}",
            RewardSamples.Rewards(client));
}
