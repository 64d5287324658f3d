using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

public sealed class AdventureTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    [Fact]
    public async Task A_chest_takes_no_more_than_it_has_room_for_and_nothing_at_a_waypoint_out_of_reach()
    {
        var player = await FellowAsync();
        var chest = AdventurePlace.Map[1].ChestsOn(1, AdventureSize.All[^1]).Last();
        var progress = await ProgressAsync(player, chest.Id);

        await player.DoAsync(new RequestChestsServicePayIn(chest.Id, 100));
        Assert.Equal(progress + 100, await ProgressAsync(player, chest.Id));

        (string Id, int Amount, int Diamonds)[] refused =
        [
            (chest.Id, chest.Amount, 0), (chest.Id, 0, 0), (chest.Id, -5, 0), (chest.Id, 10, 3), ("adventure_1_green_1_9", 1, 0),
            (AdventurePlace.Map[6].ChestsOn(1, AdventureSize.All[^1]).Last().Id, 1, 0),
            (AdventurePlace.Map[1].ChestsOn(2, AdventureSize.All[^1]).Last().Id, 1, 0),
        ];
        foreach (var (id, amount, diamonds) in refused)
            RefusalIn(await player.SendAsync(new RequestChestsServicePayInWithPremium(id, amount, diamonds)));
        Assert.Equal(progress + 100, await ProgressAsync(player, chest.Id));
    }

    [Fact]
    public async Task A_stage_is_collected_by_rank_for_those_who_helped_and_leads_to_the_next()
    {
        var (leader, fellow, idler) = (await FellowAsync(Fellowship.Ambassador), await FellowAsync(), await FellowAsync());
        Finish(fellow, "green");
        Assert.Equal("rewardCollectible", (await OverviewAsync(leader)).state);
        RefusalIn(await fellow.SendAsync(new RequestMultiplayerEventServiceCollectStageReward()));
        RefusalIn(await fellow.SendAsync(new RequestMultiplayerEventServiceSelectPath("blue")));

        await leader.DoAsync(new RequestMultiplayerEventServiceCollectStageReward());
        RefusalIn(await leader.SendAsync(new RequestMultiplayerEventServiceCollectStageReward()));
        await leader.DoAsync(new RequestMultiplayerEventServiceSelectPath("blue"));

        var overview = await OverviewAsync(idler);
        Assert.Equal((2, "running", "blue"), (overview.difficulty, overview.state, overview.selectedPath));
        Assert.NotEmpty((await RewardsAsync(fellow)).Single().ResponseData);
        Assert.Empty(await RewardsAsync(fellow));
        Assert.Empty(await RewardsAsync(idler));
    }

    [Theory]
    [InlineData(Fellowship.Fellow, 0, 2)]
    [InlineData(Fellowship.Ambassador, 0, 1)]
    [InlineData(Fellowship.Ambassador, 14, 2)]
    public async Task Leaders_whom_the_world_plays_collect_a_stage_only_if_no_person_may(int role, int daysAway, int stage)
    {
        await FellowAsync(role);
        Pass(daysAway * Day);
        var player = await FellowAsync();
        Finish(player, "green");

        Visit(player, PostStartupService.PassTime);

        Assert.Equal(stage, (await OverviewAsync(player)).difficulty);
        Assert.Equal(stage - 1, (await RewardsAsync(player)).Count);
    }

    [Fact]
    public async Task Below_the_third_stage_every_full_waypoint_makes_room_for_another()
    {
        var player = await FellowAsync(Fellowship.Archmage);
        for (var stage = 1; stage <= AdventurePlace.Stages; stage++)
        {
            Finish(player, "blue");
            await player.DoAsync(new RequestMultiplayerEventServiceCollectStageReward());
        }

        for (var times = 0; times < 8; times++)
        {
            var before = Stand(player, stand => (stand.Points, Done: stand.Pit[times % 3]));
            Visit(player, turn => Fill(turn, before.Done));
            Assert.True(
                Stand(
                    player, stand =>
                        stand.Pit.Distinct().Count() == 3 && !stand.Pit.Contains(before.Done) && stand.Points > before.Points));
        }

        RefusalIn(await player.SendAsync(new RequestMultiplayerEventServiceCollectStageReward()));
    }

    [Fact]
    public async Task The_end_pays_by_rank_and_a_chest_that_nobody_opened()
    {
        var player = await FellowAsync();
        Finish(player, "orange");
        Pass(7 * Day);
        await player.StartupAsync();

        var prize = Assert.Single(await RewardsAsync(player)).ResponseData;
        var chest = AdventurePrizes.OfStage(1);
        Assert.All(chest, reward => Assert.True(Assert.Single(prize, each => each.subType == reward.Id).amount >= reward.Amount));
        Assert.True(prize.Sum(each => each.amount) > chest.Sum(each => each.Amount));
        Assert.Empty(await RewardsAsync(player));
        RefusalIn(await player.SendAsync(new RequestMultiplayerEventServiceOpenWaypoint("green_1")));
        var ranking = (await player.AskAsync(new RequestRankingServiceGetRankingRange("previous_guild_event", 1, 100)))
            .ResponseData;
        Assert.Equal(Enumerable.Range(1, ranking.rankings.Count), ranking.rankings.Select(each => each.rank));
        Assert.Contains(ranking.rankings, each => each.points == Stand(player, stand => stand.Results.Values.Single().Points));
    }

    [Theory]
    [InlineData("orange_1", "green", 8)]
    [InlineData("green", "orange_1", 7)]
    public async Task A_player_who_has_helped_two_fellowships_gets_the_prizes_of_the_better(string first, string last, int better)
    {
        var player = await FellowAsync();
        Help(first);
        Visit(player, turn =>
        {
            Membership.Leave(turn, turn.Player, turn.Players.FindFellowship(7)!);
            Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(8)!);
        });
        Help(last);

        Visit(player, turn => Assert.Equal(better, turn.City.AdventureFellowship));

        void Help(string way)
        {
            if (way.Contains('_'))
                Visit(player, turn => Fill(turn, way));
            else
                Finish(player, way);
        }
    }

    [Fact]
    public async Task A_fellowship_that_is_disbanded_keeps_the_rank_that_its_points_are_worth()
    {
        var player = await FellowAsync();
        Finish(player, "orange");

        Visit(player, turn =>
        {
            var adventure = Adventures.Running(turn)!;
            var rank = AdventureRanks.RankOf(turn, 7, adventure);
            turn.Players.FindFellowship(7)!.Id = 0;
            Assert.Equal(rank, AdventureRanks.RankOf(turn, 7, adventure));
            Assert.True(rank <= AdventureRanks.Of(turn, adventure).Count);
        });
    }

    [Fact]
    public async Task A_quest_that_was_done_several_times_pays_for_each_and_begins_again()
    {
        var player = await FellowAsync();
        var before = (await player.StockAsync()).GetValueOrDefault(AdventurePlace.Satchels);
        var id = 0;
        Visit(player, turn =>
        {
            var quest = turn.City.Quests.Find(AdventureQuests.IsOverspilling)!;
            (id, quest.Counts[0]) = (quest.Id, 3 * quest.Goals[0].Amount + 1);
        });

        await player.DoAsync(new RequestQuestServiceAdvanceQuest(id));

        Assert.Equal(before + 6, (await player.StockAsync())[AdventurePlace.Satchels]);
        Visit(player, turn => Assert.Equal(1, Quests.Get(turn.City, id).Counts[0]));
        RefusalIn(await player.SendAsync(new RequestQuestServiceAdvanceQuest(id)));
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(20, 2)]
    public async Task Small_cities_are_asked_for_less(int chapter, int size)
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        Visit(player, turn =>
        {
            turn.City.Researched.RemoveWhere(
                key => Array.Find(Technologies.All, technology => technology.Key == key)!.Chapter > chapter);
            turn.CatchUp();
            Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!);
        });

        Assert.Equal(size, Stand(player, stand => stand.Size));
        var chests = (await player.DoAsync(new RequestStartupServiceGetData()))
            .One<ResponseChestsServiceUpdateChestPayInProgress>().ResponseData;
        Assert.Contains(chests, each => each.chestId == AdventurePlace.Map[0].ChestsOn(1, AdventureSize.All[size]).Last().Id);
    }

    private static void Fill(Turn turn, string place)
    {
        var (stand, found) = (Adventures.StandOf(turn), Adventures.Find(turn, place));
        foreach (var chest in stand.ChestsOf(found).ToList())
        {
            var missing = chest.Amount - stand.In(chest);
            turn.City.Stock.Add(chest.Resource, missing);
            Adventures.Pay(turn, chest.Id, missing);
        }
    }

    private static async Task<MultiplayerEventVO> OverviewAsync(WireClient player) =>
        (await player.DoAsync(new RequestMultiplayerEventServiceGetOverview()))
            .One<ResponseMultiplayerEventServiceUpdateOverview>().ResponseData;

    private static async Task<List<ResponseMultiplayerEventServiceGetMultiplayerEventReward>> RewardsAsync(WireClient player) =>
        [.. (await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()))
            .OfType<ResponseMultiplayerEventServiceGetMultiplayerEventReward>()];

    private static async Task<int> ProgressAsync(WireClient player, string chest) =>
        (await player.DoAsync(new RequestStartupServiceGetData())).One<ResponseChestsServiceUpdateChestPayInProgress>()
            .ResponseData
            .Single(each => each.chestId == chest).currentValue;

    private void Finish(WireClient player, string way) => Visit(player, turn =>
    {
        for (var step = 1; step <= 3; step++)
            Fill(turn, $"{way}_{step}");
    });

    private void Visit(WireClient player, Action<Turn> act) => World.Visit(player.Guest.playerId, act);

    private T Stand<T>(WireClient player, Func<AdventureStand, T> read)
    {
        T result = default!;
        Visit(player, turn => result = read(Adventures.StandOf(turn)));
        return result;
    }

    private async Task<WireClient> FellowAsync(int role = Fellowship.Fellow)
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        Visit(player, turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!, role));
        return player;
    }
}
