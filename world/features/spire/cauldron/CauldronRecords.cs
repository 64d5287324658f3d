/*
 * Translates the saved kettle, the ingredients and the potion kinds into records, without changing
 * any of them. CauldronService asks for the lists of ingredients and effects, while
 * CauldronFeature fetches the goblet result and the active strengths. Strengths are stored as
 * positive fractions, and Sources turns the sign for effects that reduce something.
 */
namespace Tessary.World.Features;

/// <summary>Makes the records that describe the cauldron to the client.</summary>
internal static class CauldronRecords
{
    public static List<IngredientVO> Ingredients(Turn turn)
    {
        // Fetched once for the whole list, because each call shuffles all ingredients again.
        var stale = Ingredient.StaleOnes(turn);
        return
        [
            .. Ingredient.All.Select((each, index) => new IngredientVO
            {
                id = each.Id, name = each.Name, description = each.Description, order = index
                    + 1, isPremium = stale.Contains(each.Id),
            }),
        ];
    }

    /// <summary>All unlocked potion effects, and the one that will be unlocked next.</summary>
    public static List<PotionEffectVO> PotionEffects(City city) =>
        [.. PotionKind.All.Take(city.Stock[Studying.Diplomas] + 1).Select(kind => PotionEffect(city, kind))];

    public static PotionEffectVO PotionEffect(City city, PotionKind kind)
    {
        var level = Studying.LevelOf(city, kind);
        // The place in PotionKind.All, counted from 1, is also the number of diplomas needed. With
        // three diplomas the first three effects are unlocked and the fourth is teased, so
        // reordering that array changes what players have unlocked.
        var number = Array.IndexOf(PotionKind.All, kind) + 1;
        // At the highest level the next values and the price are 0, and the formulas are not asked
        // about a level beyond it.
        var isHighest = level == PotionKind.HighestLevel;
        return new PotionEffectVO
        {
            id = kind.Id,
            iconId = kind.Icon,
            name = kind.Name,
            techName = kind.Does,
            description = kind.Description,
            diplomasRequired = number,
            state = number > city.Stock[Studying.Diplomas] ? "teased" : isHighest ? "maxed_out" : "unlocked",
            level = level,
            boost = kind.StrengthAt(level),
            duration = kind.SecondsAt(level),
            nextBoost = isHighest ? 0 : kind.StrengthAt(level + 1),
            nextDuration = isHighest ? 0 : kind.SecondsAt(level + 1),
            witchPointsInvested = city.Kettle.Invested.GetValueOrDefault(kind.Id),
            upgradeCost = isHighest ? 0 : kind.PriceAfter(level),
            potionEffectIngredients = [.. CauldronFormulas.WeightsFor(kind)],
        };
    }

    /// <summary>The result of the last goblet. Empty if no result waits for the player's confirmation.</summary>
    public static LastUsedGobletResultVO GobletResult(City city)
    {
        // Brewing.Confirm clears the goblet, and drops the brew once no goblets are left. After
        // the last goblet is drunk the brew therefore stays, with 0 left, until the player
        // confirms.
        if (city.Kettle is not { Goblet: { } goblet, Brew: { } brew })
            return new LastUsedGobletResultVO();
        var result = new LastUsedGobletResultVO { gobletsLeft = brew.Left };
        // Exactly one of the three outcomes is filled in. No potion means a failure, a potion
        // without a rival has already been applied by Brewing, and a potion with a rival waits for
        // the player's choice.
        if (goblet.Potion is null)
            result.failure = new GobletFailureVO
            {
                spellFragmentsInvested = brew.Fragments,
                trophyGobletsLeft = brew.Goblets,
                spellFragmentsRefund = goblet.Refund,
                premiumSpellFragmentsRefund = goblet.PremiumRefund,
            };
        else if (goblet.Rival is null)
            result.success = new GobletSuccessVO { gobletEffect = Effect(goblet.Potion, goblet.Potion.Seconds) };
        else
            result.conflict = new GobletConflictVO
            {
                existingEffect = Effect(goblet.Rival, (int)(goblet.Rival.Ends - city.Now)),
                newEffect = Effect(goblet.Potion, goblet.Potion.Seconds),
            };
        return result;
    }

    /// <summary>The strengths of all active potions, by the names that the client's configuration uses.</summary>
    public static List<EffectSourceVO> Sources(City city) =>
    [
        .. city.Kettle.Potions.Select(potion => new EffectSourceVO
        {
            name = potion.Effect, value = PotionKind.Get(potion.Effect).IsReduction ? -potion.Strength : potion.Strength,
        }),
    ];

    /// <summary>
    /// The caller passes the seconds, because the two sides of a conflict differ: the existing
    /// potion reports what remains until its end, the new one its full duration, since it has not
    /// started.
    /// </summary>
    private static GobletEffectVO Effect(Potion potion, int seconds) => new()
    {
        id = potion.Id,
        potionEffectId = potion.Effect,
        booster = potion.Strength,
        duration = seconds,
        critical = potion.IsCritical,
    };
}
