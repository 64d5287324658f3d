/*
 * Runs a currency event with chests and grand prizes on a client whose server messages are
 * supplied or intercepted by the tests. Begin registers the event's config and delivers a running
 * event with the given properties, and Add enters chests together with their prices. The tests
 * then follow the payment for a chest, the move from normal to iterable grand prizes, and the end
 * of an event day.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class CurrencyEventTests : CityTest
{
    private const string Theme = "lanterns";

    private ICurrencyEventDataProvider Current => Client.Get<ICurrencyEventDataProvider>();

    private ICurrencyEventGrandPrizeDataProvider Prizes => Client.Get<ICurrencyEventGrandPrizeDataProvider>();

    private IChestsDataManipulator Chests => Client.Get<IChestsDataManipulator>();

    [Fact]
    public void A_chest_is_paid_at_once_and_the_next_waits_until_it_is_known_what_became_of_it()
    {
        Begin();
        Add(ChestType.EVENT_CHEST, ("big", 30), ("small", 10));
        Hold("event_currency_1 100");
        var chests = Current.GetSortedEventChests();
        // The chests were added with the dearer one first, so this order shows that they are
        // sorted, here with the price of 10 before 30.
        Assert.Equal(["small", "big"], chests.Select(chest => chest.Id));
        var sent = Intercept();

        Client.Get<OpenCurrencyEventChestCommand>().Execute(chests[0]);
        Client.Get<OpenCurrencyEventChestCommand>().Execute(chests[1]);

        // The second command came while the first was unanswered and must have sent nothing.
        Assert.IsType<RequestChestsServiceOpenChest>(Assert.Single(sent).Requests[0]);
        // The price is taken before any answer arrives: 100 - 10 = 90.
        Assert.Equal(90, Resources.GetCurrentResource(ResourceType.EVENT_CURRENCY).Value);

        sent[0].Report.OnError(new NoSessionError());
        // After an error the client cannot tell whether the chest was paid for, so it asks for the
        // resources anew. The next chest may then be opened, which makes the third batch.
        Assert.IsType<RequestCityResourcesServiceGetResources>(sent[1].Requests[0]);
        Client.Get<OpenCurrencyEventChestCommand>().Execute(chests[1]);
        Assert.Equal(3, sent.Count);
    }

    [Fact]
    public void After_the_last_prize_the_iterable_ones_follow()
    {
        Begin();
        Add(ChestType.GRAND_PRICE, ("a", 10), ("b", 20));
        Hold("event_payback 12");
        Chests.SetIdsOfUnavailableChests(["a"]);
        // In order: id of the next prize, its index counted from 0, prizes collected, progress and
        // the amount needed. With "a" gone, "b" is next at index 1, with 12 of 20.
        Assert.Equal(("b", 1, 1, 12, 20), State());

        Chests.SetIdsOfUnavailableChests(["a", "b"]);
        Assert.True(Prizes.HaveAllGrandPrizesBeenCollected());
        // With no prize left the progress is shown as full, 20 of 20, although just 12 are held.
        Assert.Equal((20, 20), (Prizes.GetCurrentProgress(), Prizes.GetDisplayedMaxProgressValue()));

        Chests.AddIterableChestConfigs([Chest(ChestType.GRAND_PRICE, "x"), Chest(ChestType.GRAND_PRICE, "y")]);
        // The event names "y" as the current iterable chest, so "x" before it is skipped. The two
        // normal prizes still count as collected, and the progress is again the 12 held, now of
        // 50.
        Begin(new CurrentIterableChestIdVO { chestId = "y" });
        Client.Get<IChestsCostModelSetter>().AddChestCostConfig(Cost("y", 50));
        Assert.Equal(("y", 1, 2, 12, 50), State());

        (string?, int?, int, int, int) State() =>
            (Prizes.GetNextGrandPrizeChest()?.Id, Prizes.GetNextGrandPrizeIndex(), Prizes.GetCollectedGrandPrizeCount(),
                Prizes.GetCurrentProgress(), Prizes.GetDisplayedMaxProgressValue());
    }

    [Fact]
    public void At_the_end_of_its_day_the_event_is_asked_for_and_its_end_is_told_once()
    {
        var ends = 0;
        Client.Get<CurrencyEventFinishedSignal>().Listen(() => ends++);
        Begin(new EpisodeBasedEventPropertyVO { episodeNumber = 1, nextIn = 60 });
        var sent = Intercept();

        // One second beyond the 60 after which the next episode is due. The event's own remaining
        // time of 5000 is far from over, so the request comes from the change of day.
        Wait(61);
        Client.Host.RunFrames(2);

        Assert.Contains(sent, batch => batch.Requests[0] is RequestSeasonalEventsServiceGetSeasonalEvent { seasonalEventId: 1 });
        Inner<SeasonalEventsModel>().RemoveSeasonalEvent(Current.GetActiveEvent()!);
        Assert.Equal(1, ends);
    }

    private static ChestConfig Chest(ChestType type, string id) => new(id, id, "", type, Theme, 0, false);

    private static ChestCostConfig Cost(string id, int price) =>
        new(id, Amounts($"event_currency_1 {price}, event_payback {price}"), 0);

    private void Begin(params AbstractSeasonalEventPropertyVO[] properties)
    {
        Client.Get<ICurrencyEventConfigModelSetter>().AddConfig(new CurrencyEventConfig(new() { id = Theme }));
        Receive(new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData =
            [
                new SeasonalEventVO
                {
                    // The subtype equals the id of the config registered above and the theme given
                    // to the chests, which ties the three together.
                    eventId = 1, type = "theaterEvent", subType = Theme, state = "running", remainingTime = 5000,
                    properties = [.. properties],
                },
            ],
        });
    }

    private void Add(ChestType type, params (string Id, int Price)[] chests)
    {
        Chests.AddChestConfigs([.. chests.Select(chest => Chest(type, chest.Id))]);
        foreach (var (id, price) in chests)
        {
            // Event chests are paid in the event's currency and grand prizes are measured in
            // payback, so a test has to hold the matching one.
            var costs = type == ChestType.EVENT_CHEST ? $"event_currency_1 {price}" : $"event_payback {price}";
            Client.Get<IChestsCostModelSetter>().AddChestCostConfig(new ChestCostConfig(id, Amounts(costs), 0));
        }
    }
}
