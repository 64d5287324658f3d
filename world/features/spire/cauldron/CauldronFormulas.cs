/*
 * Turns a recipe, spell fragments and premium boost into a price and a Brew, whose chances and
 * factors Brewing later uses for each goblet. The same set of constants also drives the cost and
 * reward of donations. Nothing here changes the city, so callers check the limits first and take
 * the payment themselves. The order of casts and roundings is part of the result, and moving one
 * can shift a price by a point.
 */
namespace Tessary.World.Features;

/// <summary>
/// Calculates the cauldron's costs and chances. All rounding, even to <c>float</c>, must be the same as in the client.
/// </summary>
internal static class CauldronFormulas
{
    /// <summary>
    /// CauldronFeature.EventFiles publishes this same object, so a number changed here changes for
    /// the client's configuration too. It must stay above MostFragments, because static
    /// initializers run from top to bottom.
    /// </summary>
    public static readonly CauldronBasicValuesComponentVO Values = new()
    {
        ingredientsMax = 20,
        basicCost = 12,
        factorAllGrowth = 1.08,
        factorSameGrowth = 1.12,
        premiumBasicCost = 15,
        soupDensityExpo = 0.75,
        criticalChanceMax = 0.5,
        criticalChanceGrowth = 0.0005,
        spellFragmentsExpo = 0.8,
        spellFragmentsBoost = 0.001,
        spellFragmentsDuration = 0.0015,
        spellFragmentsPremium = 100,
        totalPotionEffects = PotionKind.All.Length,
        conversionCostsStart = 120,
        conversionCostsIncrease = 0.06,
        conversionRewardStart = 24,
        conversionRewardIncrease = 1.5,
        conversionReductionBase = 0.97,
        conversionReductionCorrection = 4,
        notificationTimeBeforeEnd = 86_400,
    };

    private const float ForecastBase = 1.1f;

    /// <summary>
    /// Solves the critical chance formula in Brew for the fragments that reach the maximum without
    /// premium. ln 1.5 / ln 1.0005 is about 811, and 811 to the power 1 / 0.8 is about 4329, which
    /// rounds up to 5000.
    /// </summary>
    public static int MostFragments { get; } = RoundUp(
        Math.Pow(Math.Log(1 + Values.criticalChanceMax) / Math.Log(1 + Values.criticalChanceGrowth),
            1 / Values.spellFragmentsExpo), 1000);

    /// <summary>
    /// Premium can only make up for fragments that are missing from the maximum. With 3000
    /// fragments, (5000 / 3000 - 1) * 100 is about 66.7, which rounds up to 75; with 5000 it is 0.
    /// Zero fragments are handled first to avoid a division by zero.
    /// </summary>
    public static int MostPremium(int fragments) => fragments == 0
        ? 0
        : RoundUp(((float)MostFragments / fragments - 1) * (int)Values.spellFragmentsPremium, 25);

    /// <param name="fresh">The ingredients that cost witch points, in the order of the recipe.</param>
    /// <param name="reduction">The discount on the ingredients, as a fraction.</param>
    public static int WitchPoints(IEnumerable<string> fresh, double reduction)
    {
        var factor = 1 + (float)-reduction;
        Dictionary<string, int> counts = [];
        var position = 0;
        var sum = 0;
        foreach (var id in fresh)
        {
            var same = counts.GetValueOrDefault(id);
            // Each ingredient costs more by its position, and more again for each earlier one of
            // its kind. Two different ones cost 12 + 13 = 25 points, two of the same 12 + 15 = 27.
            var raw = Values.basicCost * Math.Pow(Values.factorAllGrowth, position++) * Math.Pow(Values.factorSameGrowth, same);
            // Every ingredient is rounded, discounted and rounded down by itself. With a discount
            // of 0.1 the prices 12 and 15 become 10 and 13, so 23 in total; discounting the sum of
            // 27 would give 24.
            sum += (int)MathF.Floor(factor * (int)Math.Round(raw));
            counts[id] = same + 1;
        }

        return sum;
    }

    public static Brew Brew(IReadOnlyList<string> recipe, int fragments, int premium, IEnumerable<PotionKind> unlocked)
    {
        var thickness = Math.Min(1, recipe.Count / Values.ingredientsMax);
        var success = (float)Math.Pow(thickness, Values.soupDensityExpo);
        var weighted = Math.Pow((premium / Values.spellFragmentsPremium + 1) * fragments, Values.spellFragmentsExpo);
        var weights = unlocked.ToDictionary(kind => kind.Id, kind => WeightOf(kind, recipe));
        var total = weights.Values.Sum();
        // The chances add up to the success value, and what is missing to 1 is the chance that a
        // goblet triggers nothing. With a success of 0.8, weights of 6 and 2 become 0.6 and 0.2.
        // If no weight is positive, nothing is divided by the total and Chances stays empty, which
        // Brewing.Brew refuses.
        return new Brew
        {
            Chances = weights.Where(each => each.Value > 0).ToDictionary(each => each.Key, each => success / total * each.Value),
            CriticalChance = Math.Min(Math.Pow(1 + Values.criticalChanceGrowth, weighted) - 1, Values.criticalChanceMax),
            StrengthFactor = Values.spellFragmentsBoost * weighted + 1,
            DurationFactor = Values.spellFragmentsDuration * weighted + 1,
            Thickness = thickness,
            Fragments = fragments,
            Premium = premium,
        };
    }

    /// <summary>How ingredients change the weight of an effect. Effects with a greater weight are more likely.</summary>
    public static IEnumerable<PotionEffectIngredientVO> WeightsFor(PotionKind kind) =>
    [
        new() { id = kind.Feeds.Best, value = 5, factor = 1 },
        new() { id = kind.Feeds.Good, value = 2 },
        new() { id = kind.Spoils, value = -1, factor = -2 },
    ];

    /// <summary>
    /// Halves go to the even neighbour: 1 gives 25.5 and so 26, but 3 gives 28.5 and so 28.
    /// </summary>
    public static int DonationReward(int donated) =>
        (int)MathF.Round((float)(Values.conversionRewardStart + Values.conversionRewardIncrease * donated));

    /// <summary>
    /// Only diplomas beyond the fourth lower the cost, by 3 percent each, compounded. Without
    /// earlier donations, six diplomas give 120 * 0.97 * 0.97, which rounds to 113.
    /// </summary>
    public static int DonationCost(int donated, int diplomas) => (int)MathF.Round((float)(
        Values.conversionCostsStart * Math.Pow(1 + Values.conversionCostsIncrease, donated)
        * Math.Pow(Values.conversionReductionBase, Math.Max(0, diplomas - Values.conversionReductionCorrection))));

    /// <summary>
    /// The quotient becomes a float before it is rounded up, so an excess too small for a float
    /// does not add another step.
    /// </summary>
    private static int RoundUp(double amount, int step) => step * (int)MathF.Ceiling((float)(amount / step));

    /// <summary>
    /// Two of the best ingredient and one that spoils give a value of 10 - 1 = 9 and a factor of 2
    /// - 2 = 0, so the weight is 9. One best and one good give 7 * 1.1 = 7.7. A negative value
    /// becomes 0, which rules the effect out.
    /// </summary>
    private static double WeightOf(PotionKind kind, IReadOnlyList<string> recipe)
    {
        double value = 0, factor = 0;
        foreach (var each in WeightsFor(kind))
        {
            var amount = recipe.Count(id => id == each.id);
            value += amount * each.value;
            factor += amount * each.factor;
        }

        return Math.Max(0, value * Math.Pow(ForecastBase, factor));
    }
}
