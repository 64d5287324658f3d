using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

public sealed class SpireTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    [Fact]
    public async Task Spirits_answer_each_offer_once_and_an_unfit_offer_costs_nothing()
    {
        var player = await ClimberAsync();
        var wanted = await WantedAsync(player);
        var goods = (await player.AskAsync(new RequestSpireServiceGetEncounter(1))).ResponseData.costOptions.resources.Keys;
        var stock = await player.StockAsync();

        RefusalIn(await player.SendAsync(Offer(1, [.. wanted.Take(4)])));
        RefusalIn(await player.SendAsync(Offer(1, [.. wanted.Take(4), "relic_marble"])));
        RefusalIn(await player.SendAsync(Offer(1, [.. Enumerable.Repeat(SpireRewards.Joker, 5)])));
        Assert.Equal(stock, await player.StockAsync());

        // Nobody has agreed to pay diamonds for the missing goods.
        World.Visit(player.Guest.playerId, turn => turn.City.Stock.Add(wanted[0], -turn.City.Stock[wanted[0]]));
        RefusalIn(await player.SendAsync(Offer(1, wanted)));
        World.Visit(player.Guest.playerId, turn => turn.City.Stock.Add(wanted[0], stock[wanted[0]]));
        Assert.Equal(stock, await player.StockAsync());

        var wrong = goods.First(good => good != wanted[0]);
        var talk = (await player.AskAsync(Offer(1, [wrong, .. wanted.Skip(1)]))).ResponseData;
        Assert.Equal(("in_progress", 2), (talk.state, talk.turn));
        Assert.Equal(["nobody", "correct", "correct", "correct", "correct"], talk.slots.Select(slot => slot.history[0].result));
        Assert.Equal(
            RefusalException.JustEnded, RefusalIn(await player.SendAsync(Offer(1, [wrong, .. wanted.Skip(1)]))).code);

        talk = (await player.AskAsync(Offer(2, [wanted[0]]))).ResponseData;
        Assert.Equal("won", talk.state);
        Assert.NotEmpty((await player.AskAsync(new RequestSpireServiceOpenChest(1))).ResponseData);
        RefusalIn(await player.SendAsync(new RequestSpireServiceOpenChest(1)));
        Assert.Equal(
            "available", (await player.AskAsync(new RequestSpireServiceGetData()))
                .ResponseData.points.Find(point => point.pointId == 2)!.state);
    }

    [Fact]
    public async Task A_talk_keeps_its_goods_when_a_chapter_ends()
    {
        var player = await ClimberAsync();
        var wanted = await WantedAsync(player);
        var goods = await GoodsAsync();
        World.Visit(player.Guest.playerId, turn => Research.GrantUpTo(turn.City, Technologies.All[^1].Key));

        Assert.Equal(goods, await GoodsAsync());
        Assert.Equal("won", (await player.AskAsync(Offer(1, wanted))).ResponseData.state);

        async Task<Dictionary<string, int>> GoodsAsync() =>
            (await player.AskAsync(new RequestSpireServiceGetEncounter(1))).ResponseData.costOptions.resources;
    }

    [Fact]
    public async Task Whoever_joins_on_the_first_day_brings_what_they_have_won()
    {
        var player = await ClimberAsync();
        Climb(player, climb => (climb.Won, climb.Orbs) = (4, 5));
        var before = 0;
        World.Visit(player.Guest.playerId, turn =>
        {
            var fellowship = turn.Players.Fellowships.First(each => each.Members.Count > 4);
            before = SpireFellows.OrbsOf(turn, fellowship, Climbing.Open(turn)!, turn.Now);
            Membership.Enter(turn, turn.Player, fellowship);
        });

        World.Visit(player.Guest.playerId, turn => Assert.Equal(before + 5, SpireRecords.RankingOf(turn).orbs));
    }

    [Fact]
    public async Task Squads_healed_between_two_waves_are_told_of_as_healed()
    {
        var player = await ClimberAsync();
        SpireBattleStateVO told = null!;
        World.Visit(player.Guest.playerId, turn =>
        {
            var unit = Units.Of(turn.City.People)[0];
            var size = Recruits.SquadSizeOf(turn.City, unit);
            var battle = WinFirstWave(turn, unit);
            turn.City.LastBattle!.Fallen[2] = new FallenUnits(unit.BaseName, 1, size, 1);
            turn.City.Climb!.Fight!.Army[2] = turn.City.Climb.Fight.Army[2] with { Size = size - 1 };
            ArmyService.ReviveUnits(turn, new RequestArmyServiceReviveUnits(battle, 1, 2));
            told = SpireFightRules.Describe(turn, battle);
            Assert.Equal(size, told.state.unitsOrder[2].amountOfUnits);
        });
        Assert.DoesNotContain(2, told.reviveCosts.Keys);
    }

    [Fact]
    public async Task Troops_that_were_lost_elsewhere_between_two_waves_do_not_fight_the_next()
    {
        var player = await ClimberAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var unit = Units.Of(turn.City.People)[0];
            var battle = WinFirstWave(turn, unit);
            turn.City.Stock.Add(unit.BaseName, 2 - turn.City.Stock[unit.BaseName]);

            var next = SpireFightRules.GoOn(turn, battle);

            Assert.Equal(2, next.state.unitsOrder.Where(each => each.teamFlag == 1).Sum(each => each.startAmountOfUnits));
        });
    }

    [Fact]
    public async Task A_gate_takes_its_time_and_the_last_of_a_level_waits_for_forgotten_chests()
    {
        var player = await ClimberAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            (turn.City.Climb!.Point, turn.City.Climb.GateOpensAt) = (20, turn.Now + 600);
            turn.City.Climb.Chests.Add(new(4, "rare"));
        });

        RefusalIn(await player.SendAsync(new RequestSpireServiceOpenGate(20)));
        Pass(600);
        RefusalIn(await player.SendAsync(new RequestSpireServiceOpenGate(20)));
        Assert.NotEmpty((await player.AskAsync(new RequestSpireServiceOpenMysteryChest(4))).ResponseData);
        RefusalIn(await player.SendAsync(new RequestSpireServiceOpenMysteryChest(4)));
        await player.DoAsync(new RequestSpireServiceOpenGate(20));

        var spire = (await player.AskAsync(new RequestSpireServiceGetData())).ResponseData;
        Assert.Equal((2, 0), (spire.level, spire.lastCompletedPointId));
    }

    [Fact]
    public async Task Crystals_pay_once_the_spire_has_gone_to_those_who_climbed_far_enough()
    {
        var player = await ClimberAsync();
        var round = 0;
        World.Visit(player.Guest.playerId, turn =>
        {
            round = turn.City.Climb!.Round;
            Membership.Enter(turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4));
            turn.City.Climb!.Won = 8;
        });
        Pass(8 * Day);

        var told = await player.DoAsync(new RequestCityResourcesServiceGetResources());
        Assert.NotEqual(round, told.One<ResponseSpireStateServiceUpdateState>().ResponseData.eventId);
        await player.StartupAsync();
        RefusalIn(await player.SendAsync(new RequestSpireServiceOpenChest(1)));
        World.Visit(player.Guest.playerId, turn => Assert.Equal(
            SpireRewards.Crystals.Take(2).Sum(crystal => crystal.Rewards.Length), turn.City.PastClimbs[0].Rewards.Count));
    }

    [Fact]
    public async Task What_the_archive_holds_waits_until_the_fellowship_has_its_perk_again()
    {
        var (archmage, _) = await NewFellowsAsync();
        World.Visit(archmage.Guest.playerId, turn => turn.Shared<SpireStand>(turn.Player.Fellowship).Archive = 30);
        Pass(8 * Day);
        await archmage.AskAsync(new RequestSpireServiceGetData());
        Assert.Equal(0, (await archmage.AskAsync(new RequestSpireServiceGetPointsArchive())).ResponseData.points);

        World.Visit(archmage.Guest.playerId, turn =>
            turn.Players.FindFellowship(turn.Player.Fellowship)!.Perks[Perk.Spire.Id] = 2);

        Assert.Equal(30, (await archmage.AskAsync(new RequestSpireServiceGetPointsArchive())).ResponseData.points);
    }

    [Fact]
    public async Task Whoever_is_put_out_of_the_fellowship_keeps_the_crystals_that_shone_by_then()
    {
        var (archmage, player) = await NewFellowsAsync();
        Climb(player, climb => (climb.Won, climb.Orbs) = (8, SpireTower.Crystals[0]));

        await archmage.DoAsync(new RequestGuildServiceKickMember(player.Guest.playerId));
        Pass(8 * Day);

        World.Visit(player.Guest.playerId, turn => Assert.Equal(
            Reward.AddUp(SpireRewards.Crystals[0].Rewards).Count,
            turn.City.PrizesOwed.Single(owed => owed.Prize == Prize.Spire).Rewards.Count));
    }

    [Fact]
    public async Task Orbs_of_a_climber_who_leaves_stay_with_the_fellows_and_pay_one_who_returns_weeks_later()
    {
        var (away, leaver) = await NewFellowsAsync();
        var staying = await ClimberAsync();
        World.Visit(staying.Guest.playerId, turn =>
            Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(turn.For(away.Guest.playerId).Player.Fellowship)!));
        foreach (var climber in (WireClient[])[away, leaver, staying])
            Climb(climber, climb => (climb.Won, climb.Orbs) = (16, 20));
        await leaver.DoAsync(new RequestGuildServiceLeaveGuild());
        World.Visit(away.Guest.playerId, turn => Assert.Equal(60, SpireRecords.RankingOf(turn).orbs));

        // Players who join after the end of the spire add nothing to its result.
        Pass(6 * Day);
        World.Visit(staying.Guest.playerId, turn =>
        {
            foreach (var newcomer in Enumerable.Range(0, 3).Select(Locals.IdAt))
                Membership.Enter(turn, turn.Players.Find(newcomer)!, turn.Players.FindFellowship(turn.Player.Fellowship)!);
        });
        for (var week = 0; week < 3; week++)
        {
            Pass(7 * Day);
            await staying.StartupAsync();
        }

        World.Visit(away.Guest.playerId, turn =>
        {
            var result = turn.City.PastClimbs.Single();
            Assert.Equal((60, 2), (result.Orbs, result.Participants));
            Assert.Equal(SpireRewards.Crystals.Take(4).SelectMany(crystal => crystal.Rewards).Count(), result.Rewards.Count);
        });
    }

    /// <summary>Wins the first wave of a battle with five full squads, and returns the battle's id.</summary>
    private static int WinFirstWave(Turn turn, Unit unit)
    {
        var size = Recruits.SquadSizeOf(turn.City, unit);
        turn.City.Stock.Add(unit.BaseName, 10 * size);
        turn.City.Climb!.Level = 1;
        turn.City.Climb.Point = 19;
        return SpireFightRules.Begin(
            turn, 19, [.. Enumerable.Repeat(new UnitSquadVO { unitTypeId = unit.Id, size = size }, 5)]).battleId;
    }

    private static RequestSpireDiplomacyServiceSubmit Offer(int turn, List<string> goods) => new(
        1, [.. goods.Select((good, spirit) => new SpireDiplomacyChosenOptionVO { slot = spirit, goodId = good })], turn);

    private async Task<List<string>> WantedAsync(WireClient player)
    {
        await player.AskAsync(new RequestSpireDiplomacyServiceGetData(1));
        List<string> wanted = [];
        Climb(player, climb => wanted = climb.Talk!.Wanted);
        return wanted;
    }

    private void Climb(WireClient player, Action<SpireClimb> change) =>
        World.Visit(player.Guest.playerId, turn => change(turn.City.Climb!));

    private async Task<WireClient> ClimberAsync()
    {
        var player = await NewPlayerAsync();
        await player.AskAsync(new RequestSpireServiceGetData());
        return player;
    }
}
