using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

public sealed class QuestTests() : WorldTest(StartingWorld.HeadStart)
{
    [Fact]
    public async Task Homes_that_stand_count_and_the_next_quest_follows_the_reward()
    {
        var player = await NewPlayerAsync();
        var quest = Story(await QuestsAsync(player));
        Assert.Equal(("accepted", 1, 3), (quest.state, Condition(quest).currentProgress, Condition(quest).maxProgress));
        RefusalIn(await player.SendAsync(new RequestQuestServiceAdvanceQuest(quest.id)));

        foreach (var x in (int[])[17, 21])
            await player.DoAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", x, 10));
        Pass(60);
        quest = Story(await QuestsAsync(player));
        Assert.Equal(("accomplished", true), (quest.state, quest.isProgressChanged));
        var before = await player.StockAsync();

        var reply = await player.DoAsync(new RequestQuestServiceAdvanceQuest(quest.id));

        var paid = reply.One<ResponseQuestServiceAdvanceQuest>().ResponseData;
        Assert.Equal(quest.rewards.Select(reward => reward.id), paid.Select(reward => reward.id));
        Assert.All(
            paid, reward =>
                Assert.Equal(before.GetValueOrDefault(reward.subType) + reward.amount, reply.Stock()[reward.subType]));
        var next = reply.One<ResponseQuestServiceGetUpdates>().ResponseData;
        Assert.NotEqual(quest.id, Story(next).id);
        Assert.Equal(1, Condition(next.Single(each => each.id == 45010)).currentProgress);
        RefusalIn(await player.SendAsync(new RequestQuestServiceAdvanceQuest(quest.id)));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void What_a_full_store_had_left_is_not_collected_again(bool isRest, int counted)
    {
        var blueprint = Blueprints.Get(People.Both[0], "Workshop");
        var rest = blueprint.ProductOf(1)! with { Option = 0 };
        var workshop = new Building(1, blueprint.Id, 0, 0) { OrderedProduct = isRest ? rest : null };

        Assert.Equal(counted, Goal.Harvest(Role.Workshop, 5).Count(new Collected(workshop, Resources.Supplies, 10)));
    }

    [Fact]
    public async Task A_quest_whose_plan_has_got_more_goals_goes_on()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn => turn.City.Quests.ForEach(quest => quest.Counts = []));

        await player.DoAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 17, 10));

        Assert.Equal(1, Condition(Story(await QuestsAsync(player))).currentProgress);
    }

    [Fact]
    public async Task A_quest_that_asks_for_less_since_an_update_shows_no_more_than_it_asks_for()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn => turn.City.Quests.ForEach(
            quest => quest.Counts = [.. quest.Goals.Select(goal => goal.Amount + 1)]));

        Assert.All(
            (await QuestsAsync(player)).SelectMany(quest => quest.successConditions),
            condition => Assert.InRange(condition.currentProgress, 0, condition.maxProgress));
    }

    [Fact]
    public async Task A_quest_that_the_game_has_lost_makes_room_even_if_a_building_was_finished_meanwhile()
    {
        var player = await NewPlayerAsync();
        await player.DoAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 17, 10));
        World.Visit(player.Guest.playerId, turn => turn.City.Quests.ForEach(quest => quest.Of = "Lost"));
        Pass(60);

        Assert.Equal("accepted", Story(await QuestsAsync(player)).state);
    }

    [Fact]
    public async Task The_first_quest_of_the_story_is_one_that_can_be_handed_in()
    {
        var player = await NewPlayerAsync();
        var later = (await QuestsAsync(player)).Last(quest => quest.type == "story").id;

        World.Visit(player.Guest.playerId, turn =>
        {
            var quest = Quests.Get(turn.City, later);
            quest.Counts = [.. quest.Goals.Select(goal => goal.Amount)];
        });

        var first = Story(await QuestsAsync(player));
        Assert.Equal((later, "accomplished"), (first.id, first.state));
    }

    [Fact]
    public async Task What_was_looked_at_is_remembered()
    {
        var player = await NewPlayerAsync();
        var quest = Story(await QuestsAsync(player));

        await player.DoAsync(new RequestQuestServiceMarkSeen(quest.id));

        Assert.False(Story(await QuestsAsync(player)).isProgressChanged);
    }

    [Fact]
    public async Task A_declined_errand_makes_room_for_another_which_opens_later_but_the_story_cannot_be_declined()
    {
        var player = await NewPlayerAsync("elves");
        await player.DoAsync(new RequestBattleServiceGetBattle(5));
        var quests = await QuestsAsync(player);
        var errand = quests.First(quest => quest.type == "normal");

        var reply = await player.DoAsync(new RequestQuestServiceAbortQuest(errand.id));

        var left = reply.One<ResponseQuestServiceGetUpdates>().ResponseData;
        Assert.DoesNotContain(left, quest => quest.id == errand.id);
        Assert.Equal(quests.Count, left.Count);
        var next = Assert.Single(left, quest => quest.waitingTime > 0);
        RefusalIn(await player.SendAsync(new RequestQuestServiceAbortQuest(next.id)));
        RefusalIn(await player.SendAsync(new RequestQuestServiceAbortQuest(Story(left).id)));
        RefusalIn(await player.SendAsync(new RequestQuestServiceAbortQuest(errand.id)));
        Pass(Quests.PauseAfterDeclining);
        await player.DoAsync(new RequestQuestServiceAbortQuest(next.id));
    }

    [Fact]
    public async Task Everyone_has_something_to_do_from_the_first_quest_to_after_the_last()
    {
        var player = await NewPlayerAsync();
        var seen = new HashSet<int>();
        for (var i = 0; i < 80; i++)
        {
            var quests = await QuestsAsync(player);
            Assert.Contains(quests, quest => quest.type is "story" or "normal");
            // One of two is new each time, until the story ends.
            Assert.InRange(quests.Count(quest => quest.type == "story" && seen.Add(quest.id)), 0, i == 0 ? 2 : 1);
            await player.DoAsync(new RequestBattleServiceGetBattle(1));
        }

        Assert.True(seen.Count > 20);
        Assert.Equal(2, (await QuestsAsync(player)).Count(quest => quest.type == "normal"));
    }

    private static async Task<List<QuestVO>> QuestsAsync(WireClient player) =>
        (await player.DoAsync(new RequestQuestServiceGetUpdates())).One<ResponseQuestServiceGetUpdates>().ResponseData;

    private static QuestVO Story(List<QuestVO> quests) => quests.First(quest => quest.type == "story");

    private static QuestSuccessConditionVO Condition(QuestVO quest) => Assert.Single(quest.successConditions);
}

public sealed class PayInTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task What_is_given_is_taken_once_and_diamonds_buy_exactly_what_is_missing()
    {
        var player = await NewPlayerAsync();
        var roof = await FindAsync(player, "Pay in: Planks");
        var (chest, needed) = (roof.typeData, roof.maxProgress);
        const int Missing = 3;
        World.Grant(player.Guest.playerId, "planks", needed - Missing - (await player.StockAsync())["planks"]);
        var before = await player.StockAsync();

        foreach (var amount in (int[])[0, -5, needed + 1, int.MaxValue])
            RefusalIn(await player.SendAsync(new RequestChestsServicePayIn(chest, amount)));
        RefusalIn(await player.SendAsync(new RequestChestsServicePayIn("quest_1_0", 1)));
        RefusalIn(await player.SendAsync(new RequestChestsServicePayInWithPremium(chest, needed, Missing + 1)));
        Assert.Equal(before, await player.StockAsync());
        var reply = await player.DoAsync(new RequestChestsServicePayInWithPremium(chest, needed, Missing));

        Assert.Equal((0, before[Resources.Premium] - Missing), (reply.Stock()["planks"], reply.Stock()[Resources.Premium]));
        var progress = reply.One<ResponseChestsServiceUpdateChestPayInProgress>().ResponseData;
        Assert.Equal(needed, progress.Single(each => each.chestId == chest).currentValue);
        RefusalIn(await player.SendAsync(new RequestChestsServicePayIn(chest, 1)));
    }

    [Fact]
    public async Task What_was_given_for_an_errand_comes_back_when_the_player_declines_it()
    {
        var player = await NewPlayerAsync();
        var chest = (await FindAsync(player, "Pay in: Planks")).typeData;
        World.Grant(player.Guest.playerId, "planks", 7);
        var before = await player.StockAsync();
        await player.DoAsync(new RequestChestsServicePayIn(chest, 7));

        var reply = await player.DoAsync(new RequestQuestServiceAbortQuest(int.Parse(chest.Split('_')[1])));

        Assert.Equal(before["planks"], reply.Stock()["planks"]);
    }

    private async Task<QuestSuccessConditionVO> FindAsync(WireClient player, string condition)
    {
        while (true)
        {
            var quests = (await player.DoAsync(new RequestQuestServiceGetUpdates())).One<ResponseQuestServiceGetUpdates>()
                .ResponseData;
            if (quests.SelectMany(quest => quest.successConditions).FirstOrDefault(each => each.description == condition)
                is { } found)
                return found;
            await player.DoAsync(new RequestQuestServiceAbortQuest(quests.First(quest => quest.type == "normal").id));
            Pass(Quests.PauseAfterDeclining);
        }
    }
}

/// <summary>Answers a request that the client has but never sends: the next quests do themselves.</summary>
internal static class QuestTestService
{
    public static void Skip(Turn turn, RequestBattleServiceGetBattle request)
    {
        for (var i = 0; i < request.battleId; i++)
        {
            var city = turn.City;
            var quest = city.Quests.Where(each => each.Kind is Story or Errands).MinBy(each => each.Kind is Errands)!;
            city.Quests.Remove(quest);
            city.QuestsFinished++;
            if (quest.Kind is Story)
                city.StoryTold.Add(quest.PlanId);
            while (GreatGoal.Of(city) is { } goal && goal.IsReached(city))
                goal.Finish(turn);
            Quests.Offer(turn);
        }
    }
}
