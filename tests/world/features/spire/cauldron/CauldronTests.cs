using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class CauldronTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    private static readonly List<string> Recipe = [.. Enumerable.Repeat("goldleaf", 4), .. Enumerable.Repeat("thunderhoney", 3)];

    [Fact]
    public async Task A_week_leads_from_the_brew_through_the_goblets_to_the_books_and_on_to_the_next()
    {
        var player = await NewPlayerAsync();
        var before = await player.StockAsync();
        var stale = (await player.AskAsync(new RequestCauldronServiceGetIngredients())).ResponseData
            .Where(each => each.isPremium).Select(each => each.id).ToList();
        Assert.Equal("brewing", await PhaseAsync(player));

        var goblet = GobletIn(await player.DoAsync(new RequestCauldronServiceBrew(Recipe, 60, 25)));

        var after = await player.StockAsync();
        var refund = goblet.failure is null ? 0 : goblet.failure.spellFragmentsRefund
            + goblet.failure.premiumSpellFragmentsRefund;
        Assert.Equal(
            CauldronFormulas.WitchPoints(Recipe.Except(stale).SelectMany(id => Recipe.Where(id.Equals)), 0),
            Spent("cauldron_witchpoints"));
        Assert.Equal(25 + 15 * Recipe.Count(stale.Contains), Spent("premium"));
        Assert.Equal((60 - refund, 0), (Spent("craft_spell_fragments"), after["tournament_goblets"]));
        Assert.Equal("usingGoblets", await PhaseAsync(player));

        for (var left = before["tournament_goblets"] - 1; left >= 0; left--)
        {
            Assert.Equal(left, goblet.gobletsLeft);
            Assert.Equal(
                WireJson.SerializeToString(goblet),
                WireJson.SerializeToString((await player.StartupAsync()).lastUsedGobletResult));
            goblet = GobletIn(await player.DoAsync(
                new RequestCauldronServiceConfirmGobletEffect(goblet.conflict?.newEffect.id ?? 0)));
        }

        Assert.True(goblet is { success: null, failure: null, conflict: null });
        Assert.Equal("studying", await PhaseAsync(player));
        Pass(6 * Day);
        Assert.Equal("idle", await PhaseAsync(player));
        Pass(Day);
        Assert.Equal("brewing", await PhaseAsync(player));
        Assert.Contains("Trophy Goblets", RefusalIn(await player.SendAsync(new RequestCauldronServiceBrew(Recipe))).message);

        int Spent(string resource) => before[resource] - after[resource];
    }

    [Fact]
    public async Task A_brew_fills_no_more_goblets_than_a_player_drinks_patiently()
    {
        var player = await NewPlayerAsync();
        World.Grant(player.Guest.playerId, "tournament_goblets", 100);
        var goblets = (await player.StockAsync())["tournament_goblets"];

        var first = GobletIn(await player.DoAsync(new RequestCauldronServiceBrew(Recipe)));

        Assert.Equal((9, goblets - 10), (first.gobletsLeft, (await player.StockAsync())["tournament_goblets"]));
    }

    [Theory]
    [InlineData(false, 0.2)]
    [InlineData(true, 0)]
    public async Task A_potion_lowers_the_price_until_the_player_is_told_of_its_end(bool isTold, double reduction)
    {
        var player = await NewPlayerAsync();
        World.Visit(
            player.Guest.playerId, turn => turn.City.Kettle.Potions.Add(new Potion(1, "thrift", 0.2, 60, false, turn.Now + 60)));
        var before = await player.StockAsync();
        var fresh = (await player.AskAsync(new RequestCauldronServiceGetIngredients())).ResponseData
            .Where(each => !each.isPremium).Select(each => each.id).ToList();
        Pass(60);
        if (isTold)
            await player.StockAsync();

        await player.DoAsync(new RequestCauldronServiceBrew(fresh));

        Assert.Equal(
            CauldronFormulas.WitchPoints(fresh, reduction),
            before[Brewing.WitchPoints] - (await player.StockAsync())[Brewing.WitchPoints]);
    }

    [Fact]
    public async Task The_choice_between_two_potions_ends_with_the_older_one()
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var old = new Potion(1, "coins", 0.1, 7200, false, turn.Now + 7200);
            turn.City.Kettle.Potions.Add(old);
            turn.City.Kettle.Brew = new Brew { Goblets = 1 };
            turn.City.Kettle.Goblet = new Goblet { Potion = new Potion(2, "coins", 0.3, 3600, false, 0), Rival = old };
        });
        Pass(3600);
        Assert.Equal(3600, (await player.StartupAsync()).lastUsedGobletResult.conflict.existingEffect.duration);

        Pass(3600);
        Assert.Equal(2, (await player.StartupAsync()).lastUsedGobletResult.success.gobletEffect.id);
        await player.DoAsync(new RequestCauldronServiceConfirmGobletEffect(1));
        World.Visit(player.Guest.playerId, turn => Assert.Equal(2, Assert.Single(turn.City.Kettle.Potions).Id));
    }

    [Fact]
    public async Task Witch_points_raise_effects_and_each_donation_is_priced_by_itself()
    {
        var player = await NewPlayerAsync();
        Pass(5 * Day);
        var effect = (await player.AskAsync(new RequestCauldronServiceGetPotionEffects())).ResponseData[0];
        var before = await player.StockAsync();
        var good = (await player.AskAsync(new RequestCauldronServiceGetResources())).ResponseData[0].resourceId;

        await player.DoAsync(new RequestCauldronServiceTrade(good, 3));

        var after = await player.StockAsync();
        var times = Enumerable.Range(0, 3).ToList();
        Assert.Equal(times.Sum(CauldronFormulas.DonationReward), after["cauldron_witchpoints"] - before["cauldron_witchpoints"]);
        Assert.Equal(
            times.Sum(time => CauldronFormulas.DonationCost(time, before["researchtree_diplomas"])), before[good] - after[good]);
        Assert.Equal(3, (await player.AskAsync(new RequestCauldronServiceGetResources())).ResponseData[0].counter);

        var partly = (await player.AskAsync(new RequestCauldronServiceInvestWitchPoints(effect.id, 10))).ResponseData;
        var raised = (await player.AskAsync(new RequestCauldronServiceInvestWitchPoints(effect.id, effect.upgradeCost - 10)))
            .ResponseData;

        Assert.Equal((effect.level, 10), (partly.level, partly.witchPointsInvested));
        Assert.Equal((effect.level + 1, 0), (raised.level, raised.witchPointsInvested));
        Assert.Equal((effect.nextBoost, effect.nextDuration), (raised.boost, raised.duration));
    }

    [Fact]
    public async Task What_is_not_due_not_known_or_not_affordable_is_refused_and_changes_nothing()
    {
        var player = await NewPlayerAsync();
        ServerRequest[] whileBrewing =
        [
            new RequestCauldronServiceBrew([]), new RequestCauldronServiceBrew(null), new RequestCauldronServiceBrew(["gold"]),
            new RequestCauldronServiceBrew([.. Enumerable.Repeat("goldleaf", 21)]), new RequestCauldronServiceBrew(Recipe, -1),
            new RequestCauldronServiceBrew(Recipe, 900), new RequestCauldronServiceBrew(Recipe, 0, 25),
            new RequestCauldronServiceBrew(Recipe, 100, int.MaxValue), new RequestCauldronServiceConfirmGobletEffect(),
            new RequestCauldronServiceInvestWitchPoints("coins", 10), new RequestCauldronServiceTrade("marble", 1),
        ];
        ServerRequest[] whileStudying =
        [
            new RequestCauldronServiceBrew(Recipe), new RequestCauldronServiceInvestWitchPoints("coins", 0),
            new RequestCauldronServiceInvestWitchPoints("coins", -5),
            new RequestCauldronServiceInvestWitchPoints("coins", int.MaxValue),
            new RequestCauldronServiceInvestWitchPoints("sentient_3", 10), new RequestCauldronServiceInvestWitchPoints(null, 10),
            new RequestCauldronServiceTrade("money", 1), new RequestCauldronServiceTrade(null, 1),
            new RequestCauldronServiceTrade("marble"), new RequestCauldronServiceTrade("marble", -1),
            new RequestCauldronServiceTrade("marble", int.MaxValue),
        ];

        await RefusedAsync(player, whileBrewing);
        Pass(5 * Day);
        await player.StartupAsync(); // The tournament's end is told only once.
        await RefusedAsync(player, whileStudying);
    }

    [Fact]
    public void Goblets_keep_the_odds_of_the_forecast()
    {
        var brew = CauldronFormulas.Brew(Recipe, 0, 0, PotionKind.All);
        var chance = new Random(3);
        const int Goblets = 40_000;

        var drawn = Enumerable.Range(0, Goblets).Select(_ => Brewing.Draw(brew, chance) ?? "").CountBy(effect => effect)
            .ToDictionary();

        Assert.All(brew.Chances, each => Assert.Equal(each.Value, (double)drawn[each.Key] / Goblets, tolerance: 0.01));
        Assert.Equal(1 - brew.Chances.Values.Sum(), (double)drawn[""] / Goblets, tolerance: 0.01);
    }

    [Fact]
    public void Each_chapter_has_a_diploma_and_each_diploma_an_effect()
    {
        Assert.Equal(Chapter.All.Length, PotionKind.All.Length);
        Assert.All(PotionKind.All, kind => Assert.All(
            [kind.Feeds.Best, kind.Feeds.Good, kind.Spoils], id => Assert.Contains(Ingredient.All, each => each.Id == id)));
    }

    [Fact]
    public void Potions_change_the_figures_of_the_city_for_as_long_as_they_last()
    {
        var city = Founding.Found(StartingWorld.Advanced, People.Both[0], 7, 1_000_000);
        var (cap, yield, training, spell) = Measure();
        foreach (var (effect, strength) in new[] { ("cellars", 0.1), ("coins", 0.3), ("training", 1), ("spelling", 0.25) })
            city.Kettle.Potions.Add(new Potion(1, effect, strength, 60, false, city.Now + 60));

        Assert.Equal((cap * 11 / 10, yield + 300, training / 2, spell * 3 / 4), Measure());
        city.Now += 60;
        Assert.Equal((cap, yield, training, spell), Measure());

        (int Cap, int Yield, int Training, int Spell) Measure() => (
            Treasury.CapsOf(city)["money"], Boosts.Apply(city, city.Find(Role.Residence)!, "money", 1000),
            SecondsIn(Role.Barracks), SecondsIn(Role.Academy));

        int SecondsIn(Role role)
        {
            city.Orders.Clear();
            var building = city.Find(role)!;
            var product = building.Blueprint.Products[0];
            Queues.Add(city, building, product, product.Amount * 60);
            return city.Orders[0].Seconds;
        }
    }

    private static LastUsedGobletResultVO GobletIn(List<ServerResponse> reply) =>
        reply.One<ResponseCauldronServiceGetLastUsedGobletResult>().ResponseData;

    private static async Task<string> PhaseAsync(WireClient player)
    {
        var phase = (await player.DoAsync(new RequestCauldronServiceGetData())).One<ResponseCauldronServiceGetData>()
            .ResponseData;
        Assert.True(phase.remainingTime > 0);
        return phase.state;
    }

    private static async Task RefusedAsync(WireClient player, ServerRequest[] requests)
    {
        var before = await player.SnapshotAsync();
        foreach (var request in requests)
            Assert.NotNull(RefusalIn(await player.SendAsync(request)).message);
        Assert.Equal(before, await player.SnapshotAsync());
    }
}
