/*
 * Checks the cauldron's arithmetic against small, hand-picked settings, without a client or a
 * world. The constructor fills the value and ingredient models and wires a
 * CauldronFormulaCalculator to them through providers, with an actor standing in for the effects.
 * xUnit builds a new instance for each test case, so a test may still change the potions or the
 * effects after construction without touching another. Expected numbers follow from the settings
 * in the constructor, so a change there shifts them in several tests.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Spire.Cauldron;
using Tessary.Client.Game.Spire.Cauldron.Donations;

namespace Tessary.Client.Tests.Game;

public sealed class CauldronFormulaTests
{
    /// <summary>
    /// The flag marks P as premium: it is paid for in another currency and is left out of the
    /// growth of A's and B's prices.
    /// </summary>
    private static readonly CauldronIngredient A = new("a", false, "", ""), B = new("b", false, "", ""),
        P = new("p", true, "", "");

    private readonly CauldronBasicValuesConfigModel values = new();
    private readonly CauldronModel model = new();
    private readonly PotionEffectModel potions = new();
    private readonly Actor effects = Actor.Of<IEffectsModelDataProvider>();
    private readonly CauldronFormulaCalculator formulas;

    public CauldronFormulaTests()
    {
        // The fractions in ingredientsMax and premiumBasicCost are there to show rounding: 10.9
        // counts as 10 ingredients and 49.99 as a price of 49.
        values.SetCauldronBasicValues(new CauldronBasicValuesComponentVO
        {
            ingredientsMax = 10.9,
            basicCost = 100,
            factorAllGrowth = 1.1,
            factorSameGrowth = 1.2,
            premiumBasicCost = 49.99,
            soupDensityExpo = 2,
            criticalChanceMax = 0.5,
            criticalChanceGrowth = 0.0005,
            spellFragmentsExpo = 1,
            spellFragmentsPremium = 100,
            spellFragmentsBoost = 0.001,
            spellFragmentsDuration = 0.002,
            conversionCostsStart = 1000,
            conversionCostsIncrease = 0.1,
            conversionReductionBase = 0.9,
            conversionReductionCorrection = 2,
            conversionRewardStart = 10,
            conversionRewardIncrease = 2.5,
        });
        model.SetAvailableIngredients([A, B, P]);
        formulas = new CauldronFormulaCalculator(
            new CauldronConfigDataProvider(values, model), new PotionEffectDataProvider(potions),
            effects.As<IEffectsModelDataProvider>());
    }

    [Fact]
    public void Each_ingredient_costs_more_than_the_last_and_premium_ones_stand_apart()
    {
        var recipe = Recipe(A, P, A, B);

        // The price grows by 1.1 for each ordinary ingredient already in and by 1.2 for each of
        // the same kind. The first A costs 100, the second 100 * 1.1 * 1.2 = 132, and B 100 * 1.1
        // * 1.1 = 121, together 353. P adds nothing to that growth.
        Assert.Equal(
            [new(ResourceType.WITCH_POINTS, 353), new(ResourceType.PREMIUM, 49)], formulas.CalculateCostsForRecipe(recipe));
        Assert.Equal(132, formulas.CalculateWitchPointsCostForIngredient(A, Recipe(A, P)));
        // An empty recipe still lists witch points, at 0, but has no premium entry.
        Assert.Equal([new(ResourceType.WITCH_POINTS, 0)], formulas.CalculateCostsForRecipe(Recipe()));

        effects.Answer("GetFirstEffect", Actor.Of<IEffect>().Answer("Factor", -0.1f).As<IEffect>());

        // The reduction is applied and cut to a whole number per ingredient: 90 + 118 + 108 = 316.
        // Taking a tenth off the sum of 353 would give 317.
        Assert.Equal(
            (353, 316), (formulas.CalculateWitchPointCost(recipe, false), formulas.CalculateWitchPointCost(recipe, true)));
    }

    /// <summary>
    /// The rate is the filled share squared, by soupDensityExpo: (5 / 10)² = 0.25. Twelve
    /// ingredients exceed the maximum and stay at 1.
    /// </summary>
    [Theory]
    [InlineData(5, 0.25f)]
    [InlineData(12, 1)]
    public void A_thicker_brew_succeeds_more_often(int ingredients, float rate) =>
        Assert.Equal(rate, formulas.CalculatePotionSuccessRate(ingredients));

    /// <summary>
    /// The chance is 1.0005 to the power of the fragments, minus 1: 200 give 0.1051. A premium
    /// boost of 100 doubles their weight to 400, hence 0.2213. At 2000 the result would pass
    /// criticalChanceMax and is held at 0.5.
    /// </summary>
    [Theory]
    [InlineData(200, 0, 0.1051)]
    [InlineData(200, 100, 0.2213)]
    [InlineData(2000, 0, 0.5)]
    public void Fragments_raise_the_critical_chance_and_premium_their_weight(int fragments, int premium, double chance) =>
        Assert.Equal(chance, formulas.CalculateCriticalChance(fragments, premium), tolerance: 0.0001);

    /// <summary>
    /// Premium multiplies fragments, so with none there is nothing to boost and the limit is 0. To
    /// lift 200 to 1000 takes 400 percent on top; for 811 about 23.3 would do, and the limit comes
    /// out as 25.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(200, 400)]
    [InlineData(811, 25)]
    public void Premium_makes_up_for_the_fragments_that_are_missing(int fragments, int limit)
    {
        Assert.Equal(1000, formulas.CalculateSpellFragmentsLimit());
        Assert.Equal(limit, formulas.CalculatePremiumBoostLimit(fragments, 1000));
    }

    [Fact]
    public void Donations_cost_and_bring_more_each_time_and_diplomas_make_them_cheaper()
    {
        // The reward is 10 + 2.5 per earlier donation, with halves rounded to the even number:
        // 12.5 becomes 12, but 17.5 becomes 18.
        Assert.Equal([10, 12, 15, 18], Enumerable.Range(0, 4).Select(formulas.CalculateResourceConversionReward));
        // Pairs are (donations so far, diplomas). Each donation multiplies the cost by 1.1, and
        // each diploma beyond the second by 0.9: (2, 3) gives 1210 * 0.9 = 1089, and (0, 5) gives
        // 1000 * 0.9³ = 729.
        Assert.Equal(
            [1000, 1100, 1089, 729],
            new[] { (0, 0), (1, 0), (2, 3), (0, 5) }.Select(
                each => formulas.CalculateResourceConversionCost(each.Item1, each.Item2)));
    }

    [Fact]
    public void Each_donation_counts_for_its_resource_and_for_the_reward_of_all()
    {
        var donations = new CauldronResourceDonationModel(
            formulas, Actor.Of<IResourceModelDataProvider>().As<IResourceModelDataProvider>());
        var (money, supplies) = (ResourceType.MONEY, ResourceType.SUPPLIES);
        // The amount of each resource is its starting count of donations, so supplies begin at
        // one.
        donations.SetAvailableResources([new Resource(money, 0), new Resource(supplies, 1)]);

        donations.IncrementResourceConversionCount(money);
        donations.IncrementResourceConversionCount(money);

        Assert.Equal([money, supplies], donations.GetAvailableResourceTypes());
        // Money has two donations and costs 1210, supplies have one and cost 1100, and marble,
        // which is not on offer, costs 0. The reward goes by the sum of three donations, which
        // gives 18.
        Assert.Equal(
            (1210, 1100, 0, 18),
            (
                donations.GetResourceCost(money), donations.GetResourceCost(supplies),
                donations.GetResourceCost(ResourceType.MARBLE),
                donations.GetCurrentConversionReward()));
    }

    [Fact]
    public void Effects_share_the_success_rate_by_what_the_ingredients_feed()
    {
        // With no unlocked effects set, the forecast is empty rather than an error.
        Assert.Empty(formulas.CalculateEffectsForecast(Recipe(A), 0.5f, default));
        // The first two effects both reach a value of 2 from one A and one B, but only the second
        // has a factor, and it gets the larger share. The third has a negative value and drops
        // out.
        potions.SetUnlockedPotionEffects(
            [Effect("first", ("a", 2, 0)), Effect("second", ("a", 1, 0), ("b", 1, 1)), Effect("third", ("b", -1, 0))]);

        var forecast = formulas.CalculateEffectsForecast(Recipe(A, B), 0.82f, new CauldronBoost(100, 100));

        Assert.Equal(["first", "second"], forecast.Select(each => each.EffectId));
        // The shares add up to the success rate that was passed in: 0.39 + 0.43 = 0.82.
        Assert.Equal([0.39f, 0.43f], forecast.Select(each => MathF.Round(each.Chance, 2)));
        // The 100 fragments count as 200 under the premium boost of 100. That makes the boost 0.1
        // * (1 + 200 * 0.001) = 0.12 and the duration 1000 * (1 + 200 * 0.002) = 1400.
        Assert.Equal((0.12f, 1400), (forecast[0].MaxBoost, forecast[0].MaxDurationSeconds));
        // Effects are unlocked by now, so the empty result is due to the recipe: P feeds none of
        // them.
        Assert.Empty(formulas.CalculateEffectsForecast(Recipe(P), 1, default));
    }

    private static CauldronRecipe Recipe(params CauldronIngredient[] ingredients)
    {
        var recipe = new CauldronRecipe(10);
        Array.ForEach(ingredients, recipe.AddIngredient);
        return recipe;
    }

    /// <summary>
    /// Boost and duration are the same for every effect built here, and the forecast test relies on
    /// 0.1 and 1000.
    /// </summary>
    private static PotionEffect Effect(string id, params (string Id, int Value, int Factor)[] ingredients) =>
        new(new PotionEffectVO
        {
            id = id,
            state = "unlocked",
            boost = 0.1,
            duration = 1000,
            potionEffectIngredients =
            [
                .. ingredients.Select(
                    each => new PotionEffectIngredientVO { id = each.Id, value = each.Value, factor = each.Factor }),
            ],
        });
}
