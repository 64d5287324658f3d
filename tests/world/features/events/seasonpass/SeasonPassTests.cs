/*
 * Tests the season pass: daily and weekly quests, level rewards, the paid pass and what is paid
 * out to players who were away. SeasonAsync logs in and finds the new season, after which
 * QuestsAsync reads the quests as the client sees them. Fulfil reaches into the world to fill the
 * quests' counts without claiming them, and FinishAsync claims them as well. That difference
 * matters, because the tests about absence need quests that are fulfilled but not yet claimed.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class SeasonPassTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    [Fact]
    public async Task Four_finished_quests_open_the_daily_chest_once()
    {
        var player = await NewPlayerAsync();
        var season = await SeasonAsync(player);
        var chest = new RequestChestsServiceOpenChest(SeasonChest.DailyId(season.subType));
        // The chest is refused while the quests are unfinished, so the later success is owed to
        // FinishAsync.
        RefusalIn(await player.SendAsync(chest));

        await FinishAsync(player, "season_pass_daily");
        var opened = await player.DoAsync(new RequestChestsServiceOpenChest(chest.chestId));
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest(chest.chestId)));

        Assert.Single(opened.One<ResponseChestsServiceOpenChest>().ResponseData);
        Assert.True(PropertyIn(opened).hasClaimedDailyChest);
        Pass(Day);
        Assert.Equal(4, (await QuestsAsync(player, "season_pass_daily")).Count);
        // The next day starts without keys, so none can be carried over towards another daily
        // chest.
        Assert.Equal(0, (await player.StockAsync())[SeasonQuests.Keys]);
    }

    [Fact]
    public async Task Weekly_quests_follow_from_the_queue_and_can_be_exchanged_for_charges()
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);
        var first = await QuestsAsync(player, "season_pass_weekly");

        await player.DoAsync(new RequestSeasonPassServiceRerollQuest(first[1].id));
        var second = await QuestsAsync(player, "season_pass_weekly");
        Assert.Equal(first.Count, second.Count);
        // An exchange replaces the quest in its place: only slot 1 may have another id, and the
        // order of the rest must hold.
        Assert.Equal([1], Enumerable.Range(0, first.Count).Where(slot => first[slot].id != second[slot].id));
        RefusalIn(await player.SendAsync(new RequestSeasonPassServiceRerollQuest(first[1].id)));
        // A daily quest cannot be exchanged, even while exchanges are left.
        RefusalIn(
            await player.SendAsync(
                new RequestSeasonPassServiceRerollQuest((await QuestsAsync(player, "season_pass_daily"))[0].id)));

        await FinishAsync(player, "season_pass_weekly");
        // The claimed quests have been replaced from the queue, so as many are open as before.
        Assert.Equal(SeasonQuests.WeeklyAtOnce, (await QuestsAsync(player, "season_pass_weekly")).Count);
        // With the one above these make three exchanges, and the fourth is refused. The list is
        // read again each time because an exchanged quest's id is no longer valid.
        await player.DoAsync(new RequestSeasonPassServiceRerollQuest((await QuestsAsync(player, "season_pass_weekly"))[0].id));
        await player.DoAsync(new RequestSeasonPassServiceRerollQuest((await QuestsAsync(player, "season_pass_weekly"))[0].id));
        RefusalIn(
            await player.SendAsync(
                new RequestSeasonPassServiceRerollQuest((await QuestsAsync(player, "season_pass_weekly"))[0].id)));
        Pass(7 * Day);
        // The new week brings the charges back to the full number.
        Assert.Equal(SeasonQuests.Exchanges, (await player.StockAsync())[SeasonQuests.Charges]);
    }

    [Fact]
    public async Task An_exchange_brings_no_quest_that_comes_later_anyway()
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);

        for (var exchange = 0; exchange < SeasonQuests.Exchanges; exchange++)
        {
            // A different slot is taken each time, so the exchanges hit quests dealt at the start
            // and not one another's replacements.
            var open = await QuestsAsync(player, "season_pass_weekly");
            await player.DoAsync(new RequestSeasonPassServiceRerollQuest(open[exchange].id));
        }

        // Open and queued plans are checked together. A replacement that is still in the queue
        // would turn up a second time later in the week.
        World.Visit(player.Guest.playerId, turn => Assert.Distinct(
        [
            .. turn.City.Quests.Where(quest => quest.Kind is SeasonQuests.WeeklyQuests).Select(quest => quest.PlanId),
            .. turn.City.SeasonPlay.Queue,
        ]));
    }

    [Fact]
    public async Task No_weekly_quest_is_open_twice_though_the_first_chapter_has_just_enough_for_a_week()
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);
        World.Visit(player.Guest.playerId, turn =>
        {
            // Taking away what was researched after chapter 1 leaves the smallest choice of plans.
            // The week was dealt before that, so it has to be dealt again.
            turn.City.Researched.ExceptWith(Technologies.All.Where(each => each.Chapter > 1).Select(each => each.Key));
            SeasonQuests.DealWeekly(turn);
        });
        var open = await QuestsAsync(player, "season_pass_weekly");
        // The exchange comes first because it uses up a plan when there are hardly any to spare.
        await player.DoAsync(new RequestSeasonPassServiceRerollQuest(open[0].id));

        for (var done = 0; done < SeasonQuests.Weekly; done++)
        {
            World.Visit(player.Guest.playerId, turn => Assert.Distinct(
                turn.City.Quests.Where(quest => quest.Kind is SeasonQuests.WeeklyQuests).Select(quest => quest.PlanId)));
            Fulfil(player);
            open = await QuestsAsync(player, "season_pass_weekly");
            // The last open quest is claimed, so the older ones stay open while the queue moves up
            // and a repeated plan would stand beside its twin.
            await player.DoAsync(new RequestQuestServiceAdvanceQuest(open[^1].id));
        }
    }

    [Fact]
    public async Task A_week_has_all_its_quests_even_if_some_are_lost_or_out_of_reach()
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);
        World.Visit(player.Guest.playerId, turn =>
        {
            // Gives the open quests a plan number that stands for a lost plan, and queues it once
            // more along with a tournament quest, which is out of reach for this player.
            turn.City.Quests.FindAll(quest => quest.Kind is SeasonQuests.WeeklyQuests).ForEach(quest => quest.PlanId = 999);
            turn.City.SeasonPlay.Queue = [999, new SeasonQuests.WeeklyQuests().Plans.Single(AsksForTournament).Id];
        });

        for (var done = 0; done < SeasonQuests.Weekly; done++)
        {
            var open = await QuestsAsync(player, "season_pass_weekly");
            // The number open stays at WeeklyAtOnce until fewer remain in the week. On the last
            // round Weekly - done is 1, so one quest is open.
            Assert.Equal(Math.Min(SeasonQuests.WeeklyAtOnce, SeasonQuests.Weekly - done), open.Count);
            AssertNoTournament(player);
            Fulfil(player);
            await player.DoAsync(new RequestQuestServiceAdvanceQuest(open[0].id));
        }

        Assert.Empty(await QuestsAsync(player, "season_pass_weekly"));
    }

    [Fact]
    public async Task Each_level_pays_one_reward_and_some_only_with_the_pass()
    {
        var player = await NewPlayerAsync();
        var season = await SeasonAsync(player);
        var diamonds = (await player.StockAsync())[Resources.Premium];

        // Level 10 offers a choice, and claimedLevels keeps the index that was taken, here 1.
        Assert.Equal(1, PropertyIn(await player.DoAsync(new RequestSeasonPassServiceClaimReward(10, 1))).claimedLevels[10]);
        // (10, 0) asks for the other choice of a level already claimed. (3, 0) lacks only the pass
        // and succeeds below once it is bought. The rest try levels and indexes that cannot be
        // claimed.
        foreach (var (level, index) in new[] { (10, 0), (3, 0), (30, 0), (0, 0), (-1, 0), (31, 0), (2, 1), (2, -1) })
            RefusalIn(await player.SendAsync(new RequestSeasonPassServiceClaimReward(level, index)));

        await player.DoAsync(new RequestChestsServiceOpenChest(SeasonChest.PassId(season.subType)));
        await player.DoAsync(new RequestSeasonPassServiceClaimReward(3, 0));
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest(SeasonChest.PassId(season.subType))));
        // Exactly one price is gone, so the refused second purchase cost nothing.
        Assert.Equal(diamonds - SeasonChest.PassPrice, (await player.StockAsync())[Resources.Premium]);
    }

    [Fact]
    public async Task Who_is_away_when_the_season_ends_gets_what_was_left_once()
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);
        // Fetches what is pending from the first login, so that the later reply shows what the
        // season's end brought.
        await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        World.Visit(player.Guest.playerId, turn =>
        {
            turn.City.SeasonPlay.HasPass = true;
            // Enough experience for the last level, with no level claimed, leaves every reward to
            // be paid at the end.
            turn.City.Stock.Add(SeasonQuests.Experience, SeasonLevel.Total);
        });

        Pass(29 * Day);
        var after = await player.StartupAsync();
        var paid = await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        // The pass is given when the old season is over. It must count for the next one, which the
        // last line of the test checks.
        World.Visit(player.Guest.playerId, turn => turn.Give(Reward.Token("season_pass")));

        Assert.Contains(after.seasonal_events.Cast<SeasonalEventVO>(), each => each is { type: "seasonPass", state: "last" });
        // For levels left unclaimed the first reward is paid, so the expected diamonds are the sum
        // over Rewards[0] where that is diamonds.
        Assert.Equal(
            SeasonLevel.All.Sum(level => level.Rewards[0] is { Id: Resources.Premium } diamonds ? diamonds.Amount : 0),
            paid.One<ResponseSeasonPassServiceGetSeasonPassEndReward>().ResponseData
                .Where(reward => reward.subType == Resources.Premium).Sum(reward => reward.amount));
        Assert.Equal(0, (await player.StockAsync())[SeasonQuests.Experience]);
        Assert.DoesNotContain(
            await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()),
            response => response is ResponseSeasonPassServiceGetSeasonPassEndReward);
        Pass(Day);
        Assert.Contains(
            (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>(),
            each => each is { type: "seasonPass", state: "new" });
        World.Visit(player.Guest.playerId, turn => Assert.True(turn.City.SeasonPlay.HasPass));
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(8, 8)]
    public async Task Who_stays_away_for_days_gets_for_what_was_fulfilled_before_once(int days, int paidQuests)
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);
        var before = (await player.StockAsync())[SeasonQuests.Experience];
        // The quests are fulfilled but not claimed, so that paying for them is left to the change
        // of day or week.
        Fulfil(player);

        Pass(days * Day);
        await player.StartupAsync();
        var paid = await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());

        Assert.NotEmpty(paid.One<ResponseSeasonPassServiceGetSeasonPassReward>().ResponseData);
        Assert.Equal(before + 4 * 75 + (paidQuests - 4) * 150, (await player.StockAsync())[SeasonQuests.Experience]);
        // A second login must not pay again for the same quests.
        await player.StartupAsync();
        Assert.DoesNotContain(
            await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()),
            response => response is ResponseSeasonPassServiceGetSeasonPassReward);
        Assert.Equal(4, (await QuestsAsync(player, "season_pass_daily")).Count);
    }

    [Fact]
    public async Task A_trade_counts_for_the_quests_of_its_day_though_the_player_returns_on_the_next()
    {
        var player = await NewPlayerAsync();
        await SeasonAsync(player);
        var before = (await player.StockAsync())[SeasonQuests.Experience];
        World.Visit(player.Guest.playerId, turn =>
        {
            // With a single trade quest left, the gain of 75 can come from nothing else.
            turn.City.Quests.RemoveAll(quest => quest.Kind is SeasonQuests);
            Quests.Begin<SeasonQuests.DailyQuests>(
                turn.City, new SeasonQuests.DailyQuests().Plans.Single(plan => plan.Goals[0].Icon == Goal.Trade(1).Icon));
        });
        await player.AskAsync(new RequestTradeServiceCreateTrade(
            new CityGoodVO { good_id = "marble", value = 300 }, new CityGoodVO { good_id = "steel", value = 300 }));

        // The player does not log in between the trade and the new day, so the trade has to be
        // counted before the old quests are closed.
        Pass(Day);

        Assert.Equal(before + 75, (await player.StockAsync())[SeasonQuests.Experience]);
    }

    [Fact]
    public async Task Nobody_without_fellows_is_asked_to_win_in_a_tournament()
    {
        var player = await NewPlayerAsync();
        // Quests are dealt anew from day to day, so one look would prove little. The loop covers
        // 27 days of the season.
        for (var day = 0; day < 27; day++)
        {
            await player.StartupAsync();
            AssertNoTournament(player);
            Pass(Day);
        }
    }

    private static async Task<SeasonalEventVO> SeasonAsync(WireClient player) => (await player.StartupAsync()).seasonal_events
        .Cast<SeasonalEventVO>().First(each => each.type == "seasonPass" && each.state == "new");

    private static async Task<List<QuestVO>> QuestsAsync(WireClient player, string type) =>
        (await player.DoAsync(new RequestQuestServiceGetUpdates())).One<ResponseQuestServiceGetUpdates>()
            .ResponseData.FindAll(quest => quest.type == type);

    /// <summary>
    /// Single makes this fail if the reply tells of no season pass or of more than one.
    /// </summary>
    private static SeasonPassPropertyVO PropertyIn(List<ServerResponse> reply) =>
        reply.One<ResponseSeasonalEventsServiceGetEvents>().ResponseData.Cast<SeasonalEventVO>()
            .SelectMany(each => each.properties).OfType<SeasonPassPropertyVO>().Single();

    /// <summary>
    /// Plans are recognised by the icon of their first goal, so the amount given to Joust does not
    /// matter.
    /// </summary>
    private static bool AsksForTournament(QuestPlan plan) => plan.Goals[0].Icon == Goal.Joust(1).Icon;

    private void AssertNoTournament(WireClient player) => World.Visit(player.Guest.playerId, turn => Assert.DoesNotContain(
        turn.City.Quests, quest => quest.Kind is SeasonQuests && AsksForTournament(quest.Plan)));

    /// <summary>
    /// Fills daily and weekly quests alike. Counts gets one entry per goal, in the order of the
    /// goals.
    /// </summary>
    private void Fulfil(WireClient player) => World.Visit(player.Guest.playerId, turn =>
    {
        foreach (var quest in turn.City.Quests.Where(quest => quest.Kind is SeasonQuests))
            quest.Counts = [.. quest.Goals.Select(goal => goal.Amount)];
    });

    private async Task FinishAsync(WireClient player, string type)
    {
        Fulfil(player);
        // The list is read once before the loop, so quests that move up from the queue meanwhile
        // are not claimed.
        foreach (var quest in await QuestsAsync(player, type))
            await player.DoAsync(new RequestQuestServiceAdvanceQuest(quest.id));
    }
}
