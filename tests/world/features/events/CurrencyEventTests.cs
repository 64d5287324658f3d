using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class CurrencyEventTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    [Fact]
    public void The_first_grand_prize_lies_in_no_chest_and_is_no_exclusive_reward_of_a_day()
    {
        var contents = EventChest.Kinds.SelectMany(kind => kind.Contents.Select(content => content.Reward));
        Assert.DoesNotContain(EventChest.Prizes[0].Reward, contents.Concat(EventChest.Exclusives));
    }

    [Fact]
    public async Task Only_what_is_on_offer_now_can_be_bought_and_a_refusal_costs_nothing()
    {
        var player = await NewPlayerAsync();
        var running = await EventAsync(player);
        var offer = await OfferAsync(player, running);
        var other = Enumerable.Range(0, 5).Select(kind => $"theater_zodiac_chest_{kind}").First(id => !offer.Contains(id));
        var before = await player.StockAsync();

        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChestAndCollect(other, running)));
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChestAndCollect(offer[0], running + 6)));
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest("theater_zodiac_prize_0")));
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest("theater_zodiac_tokens_-1")));
        Assert.Equal(before, await player.StockAsync());

        Pass(7 * Day);
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChestAndCollect(offer[0], running)));
    }

    [Fact]
    public async Task What_a_chest_has_changed_is_told_before_what_was_in_it()
    {
        var player = await NewPlayerAsync();
        var running = await EventAsync(player);

        var reply = await player.DoAsync(
            new RequestChestsServiceOpenChestAndCollect((await OfferAsync(player, running))[0], running));

        var answer = reply.FindIndex(response => response is ResponseChestsServiceOpenChestAndCollect);
        Assert.Equal(1, reply.Stock()[EventChest.Payback]);
        Assert.All(
            [typeof(ResponseSeasonalEventsServiceGetEvents), typeof(ResponseChestsServiceGetEventChestRotation)],
            type => Assert.InRange(reply.FindIndex(response => response.GetType() == type), 0, answer - 1));
    }

    [Fact]
    public async Task On_its_generous_day_chests_bring_twice_as_much()
    {
        var player = await NewPlayerAsync();
        var running = await EventAsync(player);
        Pass(4 * Day);
        var chest = (await OfferAsync(player, running))[0];
        var reply = await player.DoAsync(new RequestChestsServiceOpenChestAndCollect(chest, running));

        Assert.Equal(2 * EventChest.Kinds[int.Parse(chest[^1..])].Payback, reply.Stock()[EventChest.Payback]);
    }

    [Fact]
    public async Task The_reward_of_the_day_can_be_exchanged_for_charges_and_then_for_diamonds()
    {
        var player = await NewPlayerAsync();
        await EventAsync(player);
        var first = await ExclusiveAsync(player);

        await player.DoAsync(new RequestChestsServiceOpenChest("episodic_reward_reroll_charge_chest_theater_zodiac"));
        var second = await ExclusiveAsync(player);
        RefusalIn(
            await player.SendAsync(new RequestChestsServiceOpenChest("episodic_reward_reroll_charge_chest_theater_zodiac")));
        var paid = await player.DoAsync(
            new RequestChestsServiceOpenChest("episodic_reward_reroll_charge_premium_chest_theater_zodiac"));

        Assert.NotEqual(first, second);
        Assert.Equal(0, paid.Stock()[EventChest.Charges]);
        Pass(Day);
        Assert.Equal(1, (await player.StockAsync())[EventChest.Charges]);
    }

    [Fact]
    public async Task Prizes_of_the_pass_are_claimed_once_each_and_the_royal_ones_only_by_those_who_bought_it()
    {
        var player = await NewPlayerAsync();
        var running = await EventAsync(player);
        RefusalIn(await player.SendAsync(new RequestRoyalPassServiceClaimNextRoyalPrize()));

        Assert.Single((await player.DoAsync(new RequestRoyalPassServiceClaimNextGrandPrize()))
            .One<ResponseRoyalPassServiceClaimNextGrandPrize>().ResponseData);
        RefusalIn(await player.SendAsync(new RequestRoyalPassServiceClaimNextGrandPrize()));
        var diamonds = (await player.StockAsync())[Resources.Premium];
        await player.DoAsync(new RequestChestsServiceOpenChest("theater_zodiac_royal_pass"));
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest("theater_zodiac_royal_pass")));
        Assert.Equal(diamonds - RoyalPass.Price, (await player.StockAsync())[Resources.Premium]);

        await player.DoAsync(new RequestChestsServiceOpenChest("theater_zodiac_tokens_2"));
        for (var payback = 0; payback < 10; payback = await PaybackAsync(player))
            await player.DoAsync(new RequestChestsServiceOpenChestAndCollect((await OfferAsync(player, running))[^1], running));
        Assert.Equal(3, (await player.DoAsync(new RequestRoyalPassServiceClaimAllRewards()))
            .One<ResponseRoyalPassServiceClaimAllRewards>().ResponseData.Count);
        RefusalIn(await player.SendAsync(new RequestRoyalPassServiceClaimAllRewards()));
    }

    [Fact]
    public async Task Prizes_that_were_not_claimed_arrive_once_when_the_event_is_over()
    {
        var player = await NewPlayerAsync();
        await EventAsync(player);

        Pass(7 * Day);

        var late = await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        Assert.Single(late.One<ResponseRoyalPassServiceSendRoyalPassEndRewards>().ResponseData);
        RefusalIn(await player.SendAsync(new RequestRoyalPassServiceClaimNextGrandPrize()));
        Assert.DoesNotContain(
            await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()),
            response => response is ResponseRoyalPassServiceSendRoyalPassEndRewards);
    }

    [Fact]
    public void Every_event_can_be_won_in_full_without_the_pass()
    {
        foreach (var theme in Theme.All)
        {
            var main = MainPrize.Of(theme);
            var won = RoyalPass.Component(theme).grandPrizeRewards.ConvertAll(prize => prize.reward.id);
            Assert.All(main.Parts, part => Assert.Contains(EventFile.Record(part).id, won));
            Assert.Equal(main.Building, Reward.NameOf(People.Both[1], main.Parts[0].Id));
        }
    }

    [Fact]
    public async Task A_year_of_events_pays_what_each_still_owes_once()
    {
        const int Rhythm = 8;
        var player = await NewPlayerAsync();
        List<int> played = [];
        var (passes, leagues) = (0, new List<string>());
        for (var day = 0; day <= 365; day += Rhythm / 2)
        {
            var owed = await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());
            passes += owed.OfType<ResponseRoyalPassServiceSendRoyalPassEndRewards>().Count();
            leagues.AddRange(
                owed.OfType<ResponseEventLeagueServiceSendEventLeagueEndReward>().Select(each => each.ResponseData.subtype));
            foreach (var running in (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>()
                .Where(each => each.state == "new" && Theme.Find(each.subType) is not null))
            {
                Assert.DoesNotContain(running.eventId, played);
                played.Add(running.eventId);
                await player.DoAsync(new RequestSeasonalEventsServiceConfirmEventStarted(running.eventId));
                if ((await OfferAsync(player, running.eventId)) is [var chest, ..])
                    await player.DoAsync(new RequestChestsServiceOpenChestAndCollect(chest, running.eventId));
            }

            Pass(Rhythm / 2 * Day);
        }

        Assert.Equal(1 + 365 / Rhythm, played.Count);
        Assert.InRange(passes, played.Count - 1, played.Count);
        Assert.All(Theme.Stages.Concat(Journeys.All), theme => Assert.Contains(theme.Id, leagues));
        Assert.All(leagues.CountBy(theme => theme), each => Assert.InRange(each.Value, 1, 1 + played.Count / Theme.All.Count));
    }

    private static async Task<int> EventAsync(WireClient player) => (await player.StartupAsync()).seasonal_events
        .Cast<SeasonalEventVO>().First(each => each.type == "theaterEvent" && each.state == "new").eventId;

    private static async Task<int> PaybackAsync(WireClient player) => (await player.StartupAsync()).seasonal_events
        .SelectMany(each => each.properties).OfType<TotalPaybackEventPropertyVO>().First().totalPayback;

    private static async Task<List<string>> OfferAsync(WireClient player, int running) =>
        (await player.DoAsync(new RequestChestsServiceGetEventChestRotation(running)))
            .One<ResponseChestsServiceGetEventChestRotation>().ResponseData.ConvertAll(entry => entry.chestId);

    private static async Task<string> ExclusiveAsync(WireClient player) =>
        (await player.DoAsync(new RequestEpisodicRewardsServiceGetRewards()))
            .One<ResponseEpisodicRewardsServiceGetRewards>().ResponseData[0].subType;
}
