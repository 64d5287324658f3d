/*
 * Checks how an effect becomes a number and a text for the player. A calculator, chosen by name,
 * takes the value from the effect's level, stage and source; a formatter, also chosen by name,
 * turns it into a whole number and a display text. The bonus provider joins both for a wonder, and
 * tooltip rows do the same for a single effect. Names that nobody registered give 0 or an empty
 * text instead of an error.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Tests.Game;

public sealed class BonusTests : EffectsFixture
{
    /// <summary>
    /// The whole number keeps the decimals by scaling: 1.5 as float is 150, and 0.125 as percentage
    /// is 1250. Default rounds 12345.2 up to 12346, while time cuts 7200.9 down to 7200. A signed
    /// value loses its sign when it rounds to 0, whereas a signed percentage of 0 keeps its plus.
    /// </summary>
    [Theory]
    [InlineData("default", 12345.2f, 12346, "12.3k")]
    [InlineData("float", 1.5f, 150, "1.50")]
    [InlineData("percentage", 0.125f, 1250, "12.5%")]
    [InlineData("sign_percentage", -0.1f, -1000, "-10%")]
    [InlineData("sign_percentage", 0, 0, "+0%")]
    [InlineData("simple_percentage", 1.5f, 2, "100%")]
    [InlineData("time", 7200.9f, 7200, "2h")]
    [InlineData("sign_value", 0.4f, 0, "0")]
    [InlineData("sign_value", 0.6f, 1, "+1")]
    [InlineData("sign_time", -90, -90, "- 1m 30s")]
    [InlineData("unheard_of", 5, 0, "")]
    public void Formats(string format, float value, int parsed, string text)
    {
        var formatters = Client.Get<IBonusValueFormattingProvider>();

        Assert.Equal((parsed, text), (formatters.ParsedValue(format, value), formatters.Format(format, value, null, null)));
    }

    /// <summary>
    /// The effect has 3 at level 1 and 5 at stage 1, and its source doubles both: default gives 3 *
    /// 2 = 6, and 5 * 2 = 10 at stage 1. The original variant leaves the source out and gives 5.
    /// The counter of 4 is sent by the server and has nothing to do with the value.
    /// </summary>
    [Theory]
    [InlineData("default", false, 0, 6)]
    [InlineData("default", false, 1, 10)]
    [InlineData("default_original", false, 1, 5)]
    [InlineData("result_value", false, 0, 8)]
    [InlineData("self_combined_levels", true, 0, 9)]
    [InlineData("original_extra_percentage", false, 0, 2)]
    [InlineData("original_total_percentage", false, 1, 17)]
    [InlineData("tournament_province_unlock_time_reduced", false, 0, 700)]
    [InlineData("sum_value", false, 0, 5)]
    [InlineData("effect_counter", false, 0, 4)]
    [InlineData("aw_levels_sum", false, 0, 0)]
    [InlineData("unheard_of", false, 0, 0)]
    public void Calculators(string calculator, bool isUpgrade, int stage, float result)
    {
        Play<ITournamentDataProvider>().Answer("GetBaseTournamentProvinceUpgradeTime", 100);
        Build(Define("Wonder", "ancient_wonder", level: 3));
        var effect = DefineEffect(
            "wishing_well", 3, with: e => (e.source, e.origins, e.valuesStages) = ("s", ["Wonder"], new() { [1] = 5 }));
        SendSource("s", 2);
        Receive(new ResponseEffectsServiceUpdateCounters { ResponseData = [new() { effectId = effect.Id, counter = 4 }] });

        Assert.Equal(result, Client.Get<IBonusValueCalculationProvider>().Calculate(calculator, effect, 1, isUpgrade, stage));
    }

    [Fact]
    public void A_wonder_shows_its_named_effects_with_the_next_level_and_one_side_of_a_substitution()
    {
        Play<IEffectSpriteResolver>();
        // The second level has to exist, or the bonus would have no next value to show.
        Define("Wonder", "ancient_wonder", level: 2);
        var wonder = Define("Wonder", "ancient_wonder");
        var (old, substitute) = (Shown("Old"), Shown("New"));
        // An effect without a name is not shown; if it were, Single would fail below.
        Shown("");
        Inner<SubstitutedAwEffectsModel>()
            .AddSubstitutedAncientWonderEffect(old.Id, substitute.Id, FeatureFlag.AW_MYSTICAL_OBJECT);
        var bonuses = Client.Get<IBonusProvider>();

        // The flag is off, so the old effect stands and its substitute is hidden. For an upgrade
        // the next level's 0.2 is added as 2000 and 20%.
        Assert.Equal(
            new Bonus(old.Id, 1000, "10%", 2000, "20%", "Old", false, null), bonuses.CreateBonuses(wonder, true, null).Single());
        // With the flag on the two change places. Without an upgrade the next value is 0 and its
        // text null.
        Client.Get<IFeaturesManipulator>().SetFeatureFlags([new() { feature = "aw_mystical_object", status = 1 }]);
        Assert.Equal(
            new Bonus(substitute.Id, 1000, "10%", 0, null, "New", false, null),
            bonuses.CreateBonuses(wonder, false, null).Single());

        IEffectConfig Shown(string name) => DefineEffect("wishing_well", 0.1, with: effect =>
        {
            (effect.origins, effect.values[2]) = (["Wonder"], 0.2);
            effect.metadata = new() { name = name, iconId = "icon", calculator = "default", format = "percentage" };
        });
    }

    /// <summary>
    /// The effect has two tooltip records, of which the first has no rows, and the rows of the
    /// second are shown. A simple value keeps its text, so 0.250 does not lose its last digit. The
    /// third row has no value, so the calculator supplies the effect's 0.5, shown as 50%.
    /// </summary>
    [Fact]
    public void A_tooltip_row_shows_its_own_value_or_else_the_calculated_one()
    {
        var effect = DefineEffect("wishing_well", 0.5);
        Client.Get<IEffectConfigTooltipModelManipulator>().SetConfigs(
        [
            new() { effectConfigId = $"{effect.Id}" },
            new()
            {
                effectConfigId = $"{effect.Id}",
                rows =
                [
                    new() { format = "simple_value", value = "0.250" }, new() { format = "percentage", value = "0.25" },
                    new() { format = "percentage", calculator = "default" },
                ],
            },
        ]);
        var tooltips = Client.Get<IEffectConfigTooltipModelDataProvider>();
        var mill = Define("Mill");

        Assert.Equal(
            ["0.250", "25%", "50%"],
            tooltips.GetEffectConfigTooltip(effect.Id)!.Rows.Select(row => tooltips.GetValue(row, effect.Id, mill)));
        Assert.Null(tooltips.GetEffectConfigTooltip(99));
    }
}
