/*
 * Checks the life of effects from the server's record to their end: what they add, whom they
 * target, how long they last and how spells build on them. Tests define and grant through the
 * fixture and then ask the effects model, which answers by effect name, target and owner. Two
 * paths lead in, the responses sent by Grant and the start-up data read by EffectsParser. Time
 * passes through ticks, or directly through SubtractTime where the countdown is not of interest.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Tests.Game;

public sealed class EffectsTests : EffectsFixture
{
    /// <summary>
    /// Of 100, a production boost of 1.25 adds the 25 above the whole, while a training speed of
    /// 1.25 adds the full 125. With the cauldron the source's 0.5 decides, giving 50. A modifier
    /// other than factor ignores the 100 and yields 1.25 rounded up to 2.
    /// </summary>
    [Theory]
    [InlineData("building_production_boost", "factor", null, 25)]
    [InlineData("training_speed_increase", "factor", null, 125)]
    [InlineData("building_production_boost", "factor", "cauldron", 50)]
    [InlineData("building_production_boost", "anything", null, 2)]
    public void What_an_effect_adds_depends_on_its_kind(string action, string modifier, string? type, float added)
    {
        var config = DefineEffect(action, 1.25, modifier, effect => effect.source = type);
        SendSource("cauldron", 0.5);
        Grant(config, type: type);

        Assert.Equal(added, Effects.GetFirstEffectAdditionalValue(config.EffectName, 100));
        // The same effect granted twice counts twice in the total, whereas the first value stays
        // that of one grant.
        Grant(config, type: type);
        Assert.Equal(2 * added, Effects.GetEffectTotalAdditionalAmount(config.EffectName, 100));
    }

    [Fact]
    public void A_source_rescales_from_the_table_also_what_the_player_has_already()
    {
        var scaled = DefineEffect("wishing_well", 10, "value", effect => effect.source = "wells");
        var other = DefineEffect("limited_help", 10);
        Grant(scaled);

        // The factor is applied to the table's value and not to the last result: 10 * 1.5 = 15,
        // where piling up would give 45.
        SendSource("wells", 3);
        SendSource("wells", 1.5);

        Assert.Equal((15, 10, 1.5f), (scaled.GetFactorByLevel(1), scaled.GetOriginalValue(1), scaled.SourceFactor));
        Assert.Equal((10, 0), (other.GetFactorByLevel(1), other.SourceFactor));
        // The effect was granted before either source arrived, and still follows.
        Assert.Equal(15, Effects.GetFirstEffect(scaled.EffectName)!.Value);
    }

    /// <summary>
    /// Forge::3 means product 3 of the Forge, so the building alone does not match. Mill is a
    /// target as a building, so asking for one of its products fails. Without a target any such
    /// effect is found.
    /// </summary>
    [Theory]
    [InlineData(null, null, true)]
    [InlineData("Mill", null, true)]
    [InlineData("Mill", 3, false)]
    [InlineData("Forge", 3, true)]
    [InlineData("Forge", null, false)]
    public void A_target_is_a_building_or_one_of_its_products(string? target, int? option, bool isFound)
    {
        Grant(DefineEffect("per_pickup_bonus", 1, with: effect => effect.targets = ["Mill", "Forge::3"]));

        Assert.Equal(isFound, Effects.HasEffect(EffectActionName.PER_PICKUP_BONUS, target, option));
    }

    [Fact]
    public void Effects_expire_a_tick_after_their_end_and_each_such_tick_asks_the_server_once()
    {
        var batches = Intercept();
        List<int> expired = [];
        Client.Get<EffectExpiredSignal>().Listen(effect => expired.Add(effect.ConfigId));
        // If these 500 seconds were counted, the first tick would end all timed effects.
        Wait(500);
        StartCountdowns();
        // The ids run from 1 to 4 in this order. Effect 2 has 0 seconds, which means no end, and
        // is never reported.
        foreach (var seconds in (int[])[3, 0, 2, 2])
            Grant(DefineEffect("wishing_well", 1), seconds: seconds);

        Tick(2);
        Assert.Empty(expired);
        Tick();
        Assert.Equal([3, 4], expired);
        Tick(3);
        Assert.Equal([3, 4, 1], expired);
        // Three effects expire in two ticks, 3 and 4 together, so two requests go out.
        Assert.Equal(2, batches.SelectMany(batch => batch.Requests).OfType<RequestEffectsServiceRefresh>().Count());
    }

    [Fact]
    public void Time_before_the_login_is_not_taken_from_effects_but_time_in_the_background_is()
    {
        var config = DefineEffect("wishing_well", 1);
        Wait(500);
        StartCountdowns();
        Client.Container.Create<EffectsParser>()
            .Parse(new StartupVO { effects = [new() { confId = config.Id, remainingTime = 600 }] });

        // Takes 1 second; the wait and the tick after it take 90 more in one step, as after a
        // pause in the background. That leaves 600 - 91 = 509.
        Tick();
        Wait(89);
        Tick();

        Assert.InRange(Effects.GetFirstEffect(config.EffectName)!.RemainingTime, 508, 509);
    }

    [Fact]
    public void An_unknown_effect_is_left_out_and_an_empty_update_ends_the_last_one()
    {
        var config = DefineEffect("wishing_well", 1);
        Receive(new ResponseEffectsServiceUpdate { ResponseData = [new() { confId = 99 }, new() { confId = config.Id }] });
        // A response without data changes nothing, unlike the empty list below, which says that no
        // effects are left.
        Receive(new ResponseEffectsServiceUpdate());
        Assert.Single(Effects.GetAllEffectsOnTarget(config.EffectName));
        Assert.Equal(["EffectConfigNotFound"], Client.Tracker.ErrorNames);

        Receive(new ResponseEffectsServiceUpdate { ResponseData = [] });
        Assert.False(Effects.HasEffect(config.EffectName));
    }

    /// <summary>
    /// Hedge is a culture building but too narrow, and Mill is no culture building, so Park alone
    /// is entered. The targets are filled in by the parser, which therefore has to run after the
    /// definitions.
    /// </summary>
    [Fact]
    public void Big_culture_buildings_become_targets_at_start_up()
    {
        Define("Park", "culture");
        Define("Hedge", "culture", with: building => building.width = 1);
        Define("Mill");
        var config = DefineEffect("higher_culture_boost", 1, with: effect => effect.type = "big_culture_building");

        Client.Container.Create<EffectsParser>().Parse(new StartupVO());

        Assert.Equal(["Park"], config.Targets);
        Assert.True(config.HasTarget("Park"));
    }

    [Fact]
    public void An_expiring_building_lasts_as_long_as_its_effect()
    {
        var tent = Build(Define("Tent", "expiring"));
        var config = DefineEffect("wishing_well", 1, with: effect => (effect.origins, effect.duration) = (["Tent"], 60));
        // An expiring building counts as expired as long as no effect of its own is running, even
        // if it was just built.
        Assert.True(Effects.IsCityEntityExpired(tent));

        Grant(config, tent, seconds: 1);
        Assert.False(Effects.IsCityEntityExpired(tent));
        Assert.Same(config, EffectConfigs.GetExpiringEffect(tent.CityEntityConfig));

        Inner<EffectsModel>().SubtractTime(1);
        Assert.True(Effects.IsCityEntityExpired(tent));
        // A building of another type never had such an effect and is not expired for lack of it.
        Assert.False(Effects.IsCityEntityExpired(Build(Define("Mill"), x: 4)));
    }

    [Fact]
    public void Boosts_make_a_spell_stronger_and_longer()
    {
        var cast = DefineEffect("good_production_boost_spell", 0.5, with: effect => effect.duration = 3600);
        var spell = new Spell(new SpellVO { id = "spell_x", effectConfId = cast.Id });
        Grant(DefineEffect("increase_spell_power_boost", 0.1, with: effect => effect.targets = ["spell_x"]));
        // Its level value is 0, so what it gives comes from the 0.4 of stage 2, the stage it is
        // granted at.
        var byStage = DefineEffect(
            "increase_spell_power_boost", 0, with: e => (e.targets, e.valuesStages) = (["spell_x"], new() { [2] = 0.4 }));
        Grant(byStage, stage: 2);
        Grant(DefineEffect("increase_spell_duration_boost", 3600, with: effect => effect.targets = ["spell_x"]));

        // The duration boost is added in seconds: 3600 + 3600 is two hours.
        Assert.Equal(("+80%", "2h"), (Effects.GetFormattedEffectValue(spell), Effects.GetFormattedEffectDuration(spell)));
    }

    [Fact]
    public void A_proxy_spell_counts_as_cast_only_with_the_effect_it_stands_for_on_that_building()
    {
        var pet = Build(Define("Phoenix", "culture"));
        var proxy = DefineEffect("spell_pet_food_1", 1);
        var real = DefineEffect("wishing_well", 1, with: e => (e.relatedEffectId, e.proxyBuildingId) = (proxy.Id, "Phoenix"));
        // The second record has the same id but no effect. It is reported as an error, and the
        // first one stays usable.
        Inner<SpellsModel>().SetSpells([new() { id = "food", effectConfId = proxy.Id }, new() { id = "food" }]);
        var spells = Client.Get<ISpellsModelDataProvider>();

        // The proxy alone does not count as a cast; the related effect, bound to the Phoenix, has
        // to run on the same pet.
        Grant(proxy, pet);
        Assert.False(spells.HasActiveSpells(pet));
        Grant(real, pet);
        Assert.True(spells.HasActiveSpells(pet));
        Assert.False(Effects.HasEffectDetails(spells.GetSpellById("food")!));
        // The real effect is bound to the Phoenix, so for a Mill nothing is resolved and the
        // second error is tracked.
        Assert.Null(EffectConfigs.ResolveProxyEffectConfig(proxy.Id, "Mill"));
        Assert.Equal(["SpellModelCreationException", "ProxyEffectDoesNotAffectBuilding"], Client.Tracker.ErrorNames);
    }

    /// <summary>
    /// Without the effect the time comes back unchanged. The reduction is stored as a negative
    /// share: 3600 * (1 - 0.25) = 2700.
    /// </summary>
    [Fact]
    public void A_time_reduction_is_optional()
    {
        Assert.Equal(3600, Effects.GetReducedTimeByEffect(EffectActionName.ACADEMY_PRODUCTION_TIME_REDUCTION, 3600));
        Grant(DefineEffect("academy_production_time_reduction", -0.25));
        Assert.Equal(2700, Effects.GetReducedTimeByEffect(EffectActionName.ACADEMY_PRODUCTION_TIME_REDUCTION, 3600));
    }
}
