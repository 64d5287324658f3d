using Tessary.Api.Records;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Exclusives;
using Tessary.Client.Game.Events.Leagues;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class EventSamples
{
    private static readonly IReward Prize = new ReceiveResourceReward(new Resource(ResourceType.PREMIUM, 100));

    [Sample]
    public static OpenAndCollectEventRewardDialogParams OpenedChest(TestClient client) => new(
        new ChestConfig("chest", "Moonlight Chest", "", ChestType.EVENT_CHEST, "theater_zodiac", 2, false),
        new ChestRewardGroup([RewardSamples.Rewards(client)[0]], []));

    [Sample]
    public static OpenCurrencyEventGrandPrizeRewardParam GrandPrize() => new(Prize, 1);

    [Sample]
    public static IIntermediateReward NextReward() => new IntermediateReward(Prize, "theater_zodiac", 10);

    [Sample]
    public static DailyExclusiveReRollConfirmationParam Exchange() => new(1, 3, null, 25, true, 3600);

    [Sample]
    public static ISeasonalEvent Stars(TestClient client) =>
        client.Get<ISeasonalEventFactory>().CreateSeasonalEvent(new SeasonalEventVO
        {
            eventId = 1,
            type = "theaterEvent",
            subType = "theater_zodiac",
            state = "new",
            remainingTime = 5000,
            properties = [],
        })!;

    [Sample]
    public static OpenCurrencyEventRewardDialogParams BoughtPass() => new(
        "theater_zodiac_royal_pass", [new ReceiveFeatureTokenReward(FeatureToken.FromString("royal_pass"))]);

    [Sample]
    public static EventLeagueEndReward League() =>
        new(1, "theaterEvent", "theater_zodiac", [Prize, Prize], "The Night of Stars", "Gold");
}
