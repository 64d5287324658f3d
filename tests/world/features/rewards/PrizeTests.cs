/*
 * Follows prizes from being owed to being paid. The ranking request is answered by PrizeService
 * below, which puts one prize of several rewards on the player's account. Asking for the
 * post-startup data then hands it over and reports it, so the tests send these two requests in
 * that order. One test needs no player and checks the size of flexible prizes against the town
 * halls.
 */
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

public sealed class PrizeTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task Every_kind_of_prize_is_kept_for_the_next_visit_and_given_once()
    {
        var player = await NewPlayerAsync("elves");
        var before = (await player.StartupAsync()).resources.resources;
        await player.DoAsync(new RequestRankingServiceGetGuildRange(0, 0));

        var reply = await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());

        var told = reply.One<ResponseTournamentServiceGetTournamentReward>().ResponseData;
        // The reward "Culture1" has become the signpost of the elves, as the player's people
        // decide which building it is.
        Assert.Equal(
            ["resource marble 5", "building A_Elves_Signpost 1", "reward_selection_kit tome_trade 1", "avatar hero 1"],
            told.Take(4).Select(each => $"{each.type} {each.subType} {each.amount}"));
        // The pool may give different relics, so only the kind and the amount are checked.
        var relics = told[4];
        Assert.Equal(("resource", 2), (relics.type, relics.amount));
        Assert.Equal(before.GetValueOrDefault("marble") + 5, reply.Stock()["marble"]);
        Assert.Equal(["hero"], reply.One<ResponsePlayerProfileServiceGetUnlockedAvatars>().ResponseData);
        var items = reply.One<ResponseInventoryServiceUpdateItems>().ResponseData;
        Assert.Equal(["A_Elves_Signpost_1", "tome_trade"], items.Select(item => item.subtype));

        // The same request a second time must not bring the prize again.
        Assert.Empty((await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()))
            .OfType<ResponseTournamentServiceGetTournamentReward>());
    }

    [Fact]
    public async Task An_allowance_pays_its_share_on_each_of_ten_days_however_rarely_the_player_comes()
    {
        var player = await NewPlayerAsync();
        var before = (await player.StartupAsync()).resources.resources.GetValueOrDefault("steel");
        await player.DoAsync(new RequestRankingServiceGetGuildRange(0, 0));
        await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());

        // The days add up to 0, 1, 4 and 24 since the prize. The first share comes at once, so 1,
        // 2 and 5 shares have arrived, and after 24 days it stays at 10 instead of 25. Each share
        // is 2 steel.
        foreach (var (days, received) in (List<(int, int)>)[(0, 1), (1, 2), (3, 5), (20, 10)])
        {
            Pass(days * 86_400);
            Assert.Equal(before + 2 * received, (await player.StartupAsync()).resources.resources["steel"]);
        }
    }

    [Theory]
    [InlineData("coins")]
    [InlineData("supplies")]
    public void No_prize_takes_more_than_a_tenth_of_the_stores_that_its_chapter_has(string prize)
    {
        var halls = Blueprints.All.Where(each => each.People == People.Humans && each.Role == Role.TownHall).ToList();
        foreach (var chapter in Enumerable.Range(1, Chapter.All.Length))
        {
            var reward = Payout.InChapter(Reward.Flexible(prize), chapter);
            // Takes the highest hall the chapter allows, which relies on the blueprints being
            // listed by rising level.
            var hall = halls.Last(each => each.Level <= chapter);
            Assert.InRange(reward.Amount, 1, hall.Capacity[reward.Id] / 10);
        }
    }

    [Fact]
    public async Task A_tome_gives_what_was_chosen_and_is_used_up()
    {
        var player = await NewPlayerAsync();
        await player.DoAsync(new RequestRankingServiceGetGuildRange(0, 0));
        var tome = (await player.DoAsync(new RequestPostStartupServiceGetPostStartupData()))
            .One<ResponseInventoryServiceUpdateItems>().ResponseData.Single(item => item.type == "reward_selection_kit");
        // Choices outside the list are refused and must not use up the tome, since the valid
        // choice below still needs it.
        foreach (var wrong in (int[])[-1, 99])
            RefusalIn(await player.SendAsync(new RequestRewardSelectionKitServiceChooseOne(tome.id, wrong)));
        var supplies = (await player.StartupAsync()).resources.resources["supplies"];

        var reply = await player.DoAsync(new RequestRewardSelectionKitServiceChooseOne(tome.id, 1));

        var given = Assert.Single(reply.One<ResponseRewardSelectionKitServiceChooseOne>().ResponseData);
        Assert.Equal("supplies", given.subType);
        Assert.Equal(supplies + given.amount, reply.Stock()["supplies"]);
        // The tome is gone now, so even a choice that was valid is refused.
        RefusalIn(await player.SendAsync(new RequestRewardSelectionKitServiceChooseOne(tome.id, 1)));
    }
}

/// <summary>Answers a request that the client has but never sends.</summary>
internal static class PrizeService
{
    /// <summary>
    /// Only books the rewards as owed. Their order matters, because the first test reads them by
    /// position, with the relics in fifth place.
    /// </summary>
    public static void Win(Turn turn, RequestRankingServiceGetGuildRange _) => turn.Owe(
        Prize.Tournament, Reward.Of("marble", 5), Reward.Building("Culture1"), Reward.Kit("tome_trade"), Reward.Portrait("hero"),
        Reward.Pool("relics_basic"), Reward.EveryDay("steel", 2));
}
