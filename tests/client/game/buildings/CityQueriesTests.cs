/*
 * Checks the figures that the city's models work out from server data: queues, builders, culture,
 * prices, provinces and gifts. Each test feeds a model or a played role with small made-up records
 * and reads the derived values back. Where time matters, Wait moves the clock on without new data.
 * Missing data must give a harmless value and a report, which two tests find in the client's
 * problems and one in its tracker.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Gifts;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Tests.Game;

public sealed class CityQueriesTests : CityTest
{
    [Fact]
    public void A_queue_is_sorted_updated_in_place_and_moves_on_with_time()
    {
        var model = Inner<ProductionQueueModel>();
        model.UpdateQueue(new() { id = "q", unlockedSlots = 2 });
        var queue = model.GetQueue("q")!;

        // The slots arrive in reverse, and the queue object fetched earlier must show them sorted.
        // It is full with two slots because two are unlocked, although the maximum is 5.
        model.UpdateQueue(new()
        {
            id = "q",
            maxSlots = 5,
            unlockedSlots = 2,
            slots = [new() { order = 2, remainingTime = 60 }, new() { order = 1, remainingTime = 30 }],
        });
        Assert.Equal(
            (1, 30, 90, true), (queue.ActiveSlot!.Order, queue.ActiveSlotRemainingTime, queue.TotalRemainingTime, queue.IsFull));

        // The first slot's 30 seconds are over, so the second is active and reads its full 60.
        // Production still ends after 30 + 60 = 90 seconds in all, which the waits reach as 45 +
        // 44 + 1.
        Wait(45);
        Assert.Equal((2, 60), (queue.ActiveSlot!.Order, queue.ActiveSlotRemainingTime));
        queue.Remove(queue.Slots[0]);
        Wait(44);
        Assert.Equal((true, false, null), (queue.IsProducing, queue.IsFull, queue.GetSlot(1)));
        Wait(1);
        Assert.False(queue.IsProducing);
    }

    [Fact]
    public void A_hut_that_is_upgraded_counts_its_old_level_and_keeps_a_builder_busy()
    {
        var workers = Client.Get<IWorkersDataProvider>();
        Assert.Equal((0, false), (workers.GetMaxWorkers(), workers.IsMaxWorkerUpgradeReached()));

        var hut = Build(Define("Hut", "worker_hut", 4, NeedsABuilder), state: new UpgradingVO { next_state_transition_in = 30 });
        var mill = Build(Define("Mill", with: NeedsABuilder), x: 4, state: new ConstructionVO { next_state_transition_in = 10 });

        // The hut is on its way to level 4 and counts as level 3. Hut and mill each occupy a
        // builder, which leaves 3 - 2 = 1.
        Assert.Equal((3, 1), (workers.GetMaxWorkers(), workers.GetFreeWorkers()));
        // The mill is done in 10 seconds and the hut in 30, so the one that finishes first leads
        // the queue.
        Assert.Equal([mill, hut], workers.GetBuildingQueue());

        static void NeedsABuilder(CityEntityVO building) =>
            building.requirements = building.upgradeRequirements = new() { worker = 1 };
    }

    [Fact]
    public void Culture_keeps_its_sums_and_reports_a_table_that_is_too_short()
    {
        var culture = Inner<CultureModel>();
        culture.UpdateCulture(new()
        {
            currentCulture = 1200,
            currentCultureDemand = 900,
            neighbourlyHelpCultureBonus = 50,
            cultureBonusLevels = [0, 5, 10],
            requiredCultureBonusLevels = [0, 100, 600],
        });
        // Available is 1200 - 900 = 300, and the help of neighbours adds 50 for the bonus. The
        // most that is needed is the last entry of the table, 600.
        Assert.Equal(
            (300, 350, 600), (culture.AvailableCulture, culture.ForBonusApplicableCulture, culture.MaximumCultureNeeded));
        Assert.Equal((10, 0), (culture.GetCultureBonusPercentageByLevel(2), culture.GetCultureBonusPercentageByLevel(3)));
        // The 50 from neighbours count towards the bonus but cannot be spent, so 301 is too much.
        Assert.Equal((true, false), (culture.HasEnoughCulture(300), culture.HasEnoughCulture(301)));

        // Two bonus levels arrive without a table of required culture. The maximum falls back to 0
        // and the mismatch is reported.
        culture.UpdateCulture(new() { currentCultureDemand = 5, cultureBonusLevels = [0, 5] });
        Assert.Equal((0, true), (culture.MaximumCultureNeeded, culture.HasEnoughCulture(0)));
        Assert.Equal(["CultureIndexOutOfBound: index: 1, requiredCultureByLevel.Count 0"], Client.Problems);
    }

    [Fact]
    public void Premium_prices_follow_their_constants_and_a_missing_one_is_reported()
    {
        (string Name, double Price)[] constants =
        [
            ("instant_construction_base", 10), ("instant_construction_modifier", 1.5),
            ("base_buy_broken_shard", 10), ("buy_broken_shard", 4),
        ];
        Inner<PremiumConstantsModel>()
            .SetConstants([.. constants.Select(c => new PremiumPriceVO { feature_id = c.Name, premium_price = c.Price })]);
        var prices = Client.Get<IPremiumCostsCalculator>();

        // Three shards cost 10 + 3 * 4 = 22. The constant for knowledge points is absent, so their
        // price is 0 and a problem is reported.
        Assert.Equal((22, 0), (prices.GetPayBrokenShardsCosts(3), prices.BuyKnowledgePointsCosts(2)));
        Assert.Equal(["PremiumCostUndefined: buy_knowledge_point was not defined."], Client.Problems);
        // An hour is 60 minutes, and 10 + 60 to the power of 1.5 is 474.8, rounded to 475.
        Assert.Equal(475, prices.GetInstantFinishConstructionCosts(3600));
    }

    [Fact]
    public void The_next_tournament_province_is_the_lowest_that_is_open_and_unfinished()
    {
        var map = Play<IWorldMapModelGetter>();
        var provider = Client.Get<IWorldMapDataProvider>();
        // Province 1 is still locked for 60 seconds and 2 is finished, so 3 is next, although 5
        // comes first in the list.
        map.Answer(
            "GetProvinces", new IWorldMapProvince[] { Province(5), Province(3), Province(2, isFinished: true), Province(1, 60) });

        Assert.Equal(3, provider.GetNextTournamentProvince()!.Number);

        static ITournamentProvince Province(int number, int lockedFor = 0, bool isFinished = false) =>
            Actor.Of<ITournamentProvince>()
                .Answer("Group", ProvinceGroup.TOURNAMENTS).Answer("Number", number).Answer("IsFinishedAtMaxLevel", isFinished)
                .Answer("RemainingTime", new RemainingTime(lockedFor)).As<ITournamentProvince>();
    }

    [Fact]
    public void The_daily_gift_counts_down_until_the_logout()
    {
        var gift = Client.Get<IGiftModelDataProvider>();
        IReward[] rewards =
            [.. Amounts("money 5").Concat(Amounts("money 2")).Select(amount => new ReceiveResourceReward(amount))];
        Client.Get<IGiftModelManipulator>().UpdateGift(new GiftData(isCollected: false, rewards, 3600));

        Wait(600);
        // Of 3600 seconds 3000 are left, and the two money rewards are merged into one sum of 7.
        Assert.Equal((3000, "money 7"), (gift.GetRemainingTime(), Text(gift.GetGiftRewardsResourceCollection())));

        LogOut();
        Assert.Equal((false, 0), (gift.ShouldDisplayDailyGift(), gift.GetRemainingTime()));
        // After the logout there is no gift. Asking for its remaining time gives 0 and tracks an
        // error, while asking whether to display it tracks none.
        Assert.Equal(["DailyGiftWasNullForRemainingTime"], Client.Tracker.ErrorNames);
    }
}
