using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class TournamentTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    [Fact]
    public async Task A_province_is_won_by_gifts_closes_and_opens_the_next()
    {
        var player = await FellowAsync();
        var first = (await ProvincesAsync(player))[0];
        Assert.Equal((1, 0, 0, 0), (first.number, first.level, first.encounters, first.upgradeTime));
        Assert.Equal(2, (await ProvincesAsync(player)).Count);

        var reply = await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0));

        // The map knows the new level before it hears of the victory.
        Assert.IsType<ResponseTournamentServiceUpdateAllTournamentProvinces>(reply[0]);
        Assert.Equal(20, reply.One<ResponseTournamentServiceUpdateTournamentPoints>().ResponseData);
        var provinces = await ProvincesAsync(player);
        const int shortened = Tournaments.SecondsToOpen / 100 * 95;    // By the city's wind organ.
        Assert.Equal(
            (1, 1, shortened, 3), (provinces[0].level, provinces[0].encounters, provinces[0].upgradeTime, provinces.Count));
        RefusalIn(await player.SendAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0)));

        var diamonds = (await player.StockAsync())[Resources.Premium];
        var hurried = await player.DoAsync(new RequestTournamentServiceInstantUpgrade(first.r, first.q, premiumCosts: 0));
        Assert.Equal(diamonds - Scouting.PriceOfHurrying(shortened), hurried.Stock()[Resources.Premium]);
        RefusalIn(await player.SendAsync(new RequestTournamentServiceInstantUpgrade(first.r, first.q, premiumCosts: 0)));
        await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0));
        Assert.Equal(2, (await ProvincesAsync(player))[0].level);
    }

    [Fact]
    public async Task The_map_is_not_told_anew_while_a_province_is_closed()
    {
        var player = await FellowAsync();
        var won = (await ProvincesAsync(player))[0];
        await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(won.r, won.q, 0));

        Pass(Tournaments.SecondsToOpen / 2);

        var news = await player.DoAsync(new RequestCityMapServiceUpdate());
        Assert.Empty(news.OfType<ResponseTournamentServiceUpdateAllTournamentProvinces>());
    }

    [Fact]
    public async Task A_province_that_was_won_stays_when_older_ones_are_cleared()
    {
        var player = await FellowAsync();
        var won = (await ProvincesAsync(player))[1];
        await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(won.r, won.q, 0));

        World.Visit(player.Guest.playerId, turn => turn.City.Provinces.InsertRange(
            0, Enumerable.Range(0, 5).Select(row => new Province(40, row, [.. Enumerable.Range(0, Province.Encounters)]))));

        var provinces = await ProvincesAsync(player);
        Assert.Equal([1, 2, 3], provinces.Select(each => each.number));
        Assert.Equal((won.r, won.q, 1), (provinces[1].r, provinces[1].q, provinces[1].level));
    }

    [Fact]
    public async Task An_open_province_keeps_its_number_when_one_that_was_scouted_before_is_cleared()
    {
        var player = await FellowAsync();
        var open = (await ProvincesAsync(player)).Select(each => (each.number, each.r, each.q)).ToList();

        World.Visit(player.Guest.playerId, turn =>
        {
            var (column, row, solved) = turn.City.Provinces[0];
            foreach (var encounter in Enumerable.Range(0, Province.Encounters).Except(solved))
                Encounters.Solve(turn, Encounters.Find(turn.City, column, row), encounter);
        });

        Assert.Equal(open, (await ProvincesAsync(player)).Select(each => (each.number, each.r, each.q)));
    }

    [Fact]
    public async Task The_total_is_what_all_fellows_have_won_and_pays_out_once_to_those_who_took_part()
    {
        var player = await FellowAsync();
        var first = (await ProvincesAsync(player))[0];
        await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0));
        Pass(4 * Day);

        var standing = (await player.AskAsync(new RequestTournamentServiceGetTournamentOverview())).ResponseData;
        var total = (await player.DoAsync(new RequestStartupServiceGetData()))
            .One<ResponseTournamentServiceUpdateTournamentPoints>().ResponseData;
        Assert.Equal(total, standing.contributors.Sum(each => each.score) + standing.pointsArchiveSpent.points);
        Assert.Equal(
            standing.contributors.OrderByDescending(each => each.score).Select(each => each.score),
            standing.contributors.Select(each => each.score));
        Assert.Contains(standing.contributors, each => each.score == 0);
        Assert.InRange(total, TournamentChest.All[5].Points, TournamentChest.All[9].Points);

        Pass(2 * Day);
        await player.StartupAsync();
        var prize = (await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()))
            .One<ResponseTournamentServiceGetTournamentReward>();
        Assert.Contains(prize.ResponseData, reward => reward.subType.StartsWith("relic_") && reward.amount > 20);
        Assert.Empty(
            (await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()))
                .OfType<ResponseTournamentServiceGetTournamentReward>());
        Assert.Empty(await ProvincesAsync(player));
        RefusalIn(await player.SendAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0)));
    }

    [Fact]
    public async Task Who_joins_during_a_tournament_plays_for_the_fellowship_in_the_next()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        Pass(8 * Day);
        Assert.DoesNotContain(Tournaments.TooLate, (await player.StartupAsync()).features.unlocked);
        await JoinAsync(player);

        Assert.Contains(Tournaments.TooLate, (await player.StartupAsync()).features.unlocked);
        var first = (await ProvincesAsync(player))[0];
        await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0));
        Assert.Equal(0, await PointsOfAsync(player));

        Pass(7 * Day);
        Assert.DoesNotContain(Tournaments.TooLate, (await player.StartupAsync()).features.unlocked);
        await player.DoAsync(new RequestUnlockEncounterServiceUnlockEncounterByTrading(first.r, first.q, 0));
        Assert.Equal(20, await PointsOfAsync(player));
    }

    [Fact]
    public async Task Saved_points_unlock_exactly_the_next_chest()
    {
        var player = await FellowAsync();
        var id = player.Guest.playerId;
        Assert.Equal(0, (await player.AskAsync(new RequestTournamentServiceGetPointsArchive())).ResponseData.size);
        World.Visit(id, turn => turn.Players.FindFellowship(turn.Player.Fellowship)!.Perks[Perk.TournamentArchive.Id] = 1);
        var archive = (await player.AskAsync(new RequestTournamentServiceGetPointsArchive())).ResponseData;
        Assert.Equal((180, 200, 50), (archive.points, archive.size, archive.pointsToUnlock));
        RefusalIn(await player.SendAsync(new RequestTournamentServiceUnlockChestByArchive(50)));

        World.Visit(id, turn => turn.Players.FindFellowship(turn.Player.Fellowship)!.Members[id] = Fellowship.Mage);
        RefusalIn(await player.SendAsync(new RequestTournamentServiceUnlockChestByArchive(120)));
        var standing = (await player.AskAsync(new RequestTournamentServiceUnlockChestByArchive(50))).ResponseData;
        Assert.Equal(50, standing.pointsArchiveSpent.points);
        Assert.NotEmpty(standing.rewards);
        RefusalIn(await player.SendAsync(new RequestTournamentServiceUnlockChestByArchive(50)));
        Assert.Equal(130, (await player.AskAsync(new RequestTournamentServiceGetPointsArchive())).ResponseData.points);
    }

    [Fact]
    public async Task The_end_of_a_tournament_is_told_at_one_visit()
    {
        var (player, loner) = (await FellowAsync(), await NewPlayerAsync());
        static async Task<bool> HearsOfEndAsync(WireClient player) =>
            (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>()
                .Any(each => each is { type: "tournament", state: "end" });

        Assert.False(await HearsOfEndAsync(player));
        Assert.False(await HearsOfEndAsync(loner));
        Pass(5 * Day);
        Assert.True(await HearsOfEndAsync(player));
        Assert.False(await HearsOfEndAsync(loner));
        Pass(3600);
        Assert.False(await HearsOfEndAsync(player));
    }

    [Fact]
    public async Task Whose_fellowship_is_disbanded_gets_the_prizes_for_its_points_and_one_notice()
    {
        var (archmage, fellow) = await NewFellowsAsync();
        World.Visit(fellow.Guest.playerId, turn =>
        {
            turn.City.Tournament!.Points = TournamentChest.All[0].Points;
            turn.City.Tournament.Fellowship = turn.Player.Fellowship;
            Tournaments.StandingOf(turn).Points[turn.PlayerId] = TournamentChest.All[0].Points;
        });

        await archmage.DoAsync(new RequestGuildServiceDisbandGuild());
        Pass(5 * Day);

        World.Visit(fellow.Guest.playerId, turn =>
        {
            Assert.Single(turn.City.PrizesOwed, owed => owed.Prize == Prize.Tournament);
            Assert.Equal(turn.PlayerId, Assert.Single(turn.City.Notices, notice => notice.Type == Notice.FellowshipLeft).Player);
        });
    }

    [Fact]
    public async Task Whoever_saw_a_tournament_end_is_not_told_at_the_next_visit()
    {
        var player = await FellowAsync();
        await player.StartupAsync();
        Pass(5 * Day);
        World.Visit(player.Guest.playerId, PostStartupService.PassTime);
        Pass(3600);

        Assert.DoesNotContain(
            (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>(),
            each => each is { type: "tournament", state: "end" });
    }

    private static async Task<List<ProvinceProgressVO>> ProvincesAsync(WireClient player) =>
        (await player.AskAsync(new RequestTournamentServiceGetProvincesOverview())).ResponseData.provinces;

    private static async Task<int> PointsOfAsync(WireClient player) =>
        (await player.AskAsync(new RequestTournamentServiceGetTournamentOverview())).ResponseData.contributors
            .Find(each => each.player.player_id == player.Guest.playerId)?.score ?? 0;

    private static async Task JoinAsync(WireClient player)
    {
        var open = (await player.AskAsync(new RequestGuildServiceGetGuildSuggestions(50))).ResponseData
            .First(each => each is { member_acquisition_type: "open", member_count: > 3 });
        Assert.True((await player.AskAsync(new RequestGuildServiceSendApplication(open.guild_info.id))).ResponseData.isAccepted);
    }

    private async Task<WireClient> FellowAsync()
    {
        var player = await NewPlayerAsync();
        await JoinAsync(player);
        return player;
    }
}
