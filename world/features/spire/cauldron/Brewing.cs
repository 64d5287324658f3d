namespace Tessary.World.Features;

/// <summary>Fills the player's goblets with a brew, and applies the effects of one goblet after the other.</summary>
internal static class Brewing
{
    public const string WitchPoints = "cauldron_witchpoints";

    // The client shows each goblet in a window that the player cannot skip, so a brew must not fill too many.
    private const int MostGoblets = 10;

    /// <summary>Fills the player's goblets with a new brew.</summary>
    public static void Brew(Turn turn, List<string>? recipe, int fragments, int premium)
    {
        var city = turn.City;
        var kettle = city.Kettle;
        if (!city.Has(GameParts.Cauldron) || !new CauldronWeek(turn).IsBrewing)
            throw new RefusalException("Not now", "The witch is not brewing at the moment.", RefusalException.JustEnded);
        if (recipe is not { Count: > 0 } || recipe.Count > CauldronFormulas.Values.ingredientsMax
            || recipe.Exists(id => !Array.Exists(Ingredient.All, each => each.Id == id)))
            throw new RefusalException("Strange recipe", "The witch cannot read that recipe.");
        if (fragments < 0 || fragments > CauldronFormulas.MostFragments
            || premium < 0 || premium > CauldronFormulas.MostPremium(fragments))
            throw new RefusalException("Too much of a good thing", "The cauldron does not take that many spell fragments.");
        var brew = CauldronFormulas.Brew(recipe, fragments, premium, Studying.Unlocked(city));
        if (brew.Chances.Count == 0)
            throw new RefusalException("Only soup", "Nothing you know could come of that. Try other ingredients.");
        var goblets = Math.Min(city.Stock[Tournaments.Goblets], MostGoblets);
        if (goblets == 0)
        {
            throw new RefusalException(
                "No Trophy Goblets", "There is nothing to fill the potion into. You win Trophy Goblets at tournaments.");
        }

        var stale = Ingredient.StaleOnes(turn);

        // A potion lowers the price until the client has been told of its end, because the client still shows the lower price.
        Treasury.Pay(city, new Amounts
        {
            [WitchPoints] = CauldronFormulas.WitchPoints(
                recipe.Where(id => !stale.Contains(id)), PotionKind.StrengthOf(turn.Earlier.City, PotionKind.Costs)),
            [Resources.Premium] = premium + recipe.Count(stale.Contains) * (int)CauldronFormulas.Values.premiumBasicCost,
            [Resources.Fragments] = fragments,
            [Tournaments.Goblets] = goblets,
        });
        brew.Goblets = goblets;
        brew.Left = goblets;
        kettle.Brew = brew;
        kettle.BrewedIn = new CauldronWeek(turn).Number;
        Drink(turn);
    }

    /// <summary>
    /// Removes expired potions. A new potion that waited to replace one of them starts to work as soon as its player is in the
    /// game.
    /// </summary>
    public static void CatchUp(Turn turn)
    {
        var kettle = turn.City.Kettle;
        kettle.Potions.RemoveAll(potion => potion.Ends <= turn.Now);
        if (!turn.IsAsking || kettle.Goblet is not { Rival: { } rival, Potion: { } potion } goblet || rival.Ends > turn.Now)
            return;
        goblet.Rival = null;
        Apply(turn, potion);
    }

    /// <param name="choice">The id of the potion to keep. Ignored if there is nothing to choose.</param>
    public static void Confirm(Turn turn, int choice)
    {
        var kettle = turn.City.Kettle;
        if (kettle.Goblet is not { } goblet)
            throw new RefusalException("Nothing to drink", "All your goblets are empty.");
        if (goblet.Rival is { } rival && choice != rival.Id && choice != goblet.Potion!.Id)
            throw new RefusalException("No such potion", "Choose one of the two effects.");
        if (goblet.Rival is not null && choice == goblet.Potion!.Id)
            Apply(turn, goblet.Potion);
        kettle.Goblet = null;
        if (kettle.Brew is { Left: > 0 })
            Drink(turn);
        else
            kettle.Brew = null;
    }

    /// <summary>Draws at random which effect a goblet of the brew triggers. Null if it triggers none.</summary>
    public static string? Draw(Brew brew, Random chance)
    {
        var roll = chance.NextDouble();
        return brew.Chances.FirstOrDefault(effect => (roll -= effect.Value) < 0).Key;
    }

    private static void Drink(Turn turn)
    {
        var city = turn.City;
        var brew = city.Kettle.Brew!;
        var chance = turn.Chance;
        brew.Left--;
        if (Draw(brew, chance) is { } effect)
        {
            city.Kettle.Goblet = Pour(city, brew, PotionKind.Get(effect), chance);
            if (city.Kettle.Goblet is { Rival: null, Potion: { } potion })
                Apply(turn, potion);
            return;
        }

        var refund = brew.Fragments / (2 * brew.Goblets);
        city.Kettle.Goblet = new Goblet { Refund = refund, PremiumRefund = refund * brew.Premium / 200 };
        city.Stock.Add(Resources.Fragments, city.Kettle.Goblet.Refund + city.Kettle.Goblet.PremiumRefund);
    }

    // The fewer ingredients a brew has, the weaker its potions tend to be. A critical potion always has full strength, and lasts
    // longer.
    private static Goblet Pour(City city, Brew brew, PotionKind kind, Random chance)
    {
        var level = Studying.LevelOf(city, kind);
        var isCritical = chance.NextDouble() < brew.CriticalChance;
        var share = isCritical ? 1 : 0.6 + 0.4 * brew.Thickness * chance.NextDouble();
        var seconds = (int)(kind.SecondsAt(level) * (isCritical ? brew.DurationFactor : 1));

        // Production boosts are whole percentages. The client shows all other effects with one decimal place.
        var digits = kind.Yields.Count > 0 ? 2 : 3;
        var strength = Math.Max(0.01, Math.Round(kind.StrengthAt(level) * brew.StrengthFactor * share, digits));
        return new Goblet
        {
            Potion = new Potion(++city.Kettle.LastPotion, kind.Id, strength, seconds, isCritical, 0),
            Rival = city.Kettle.Potions.Find(each => each.Effect == kind.Id),
        };
    }

    private static void Apply(Turn turn, Potion potion)
    {
        turn.City.Kettle.Potions.RemoveAll(each => each.Effect == potion.Effect);
        turn.City.Kettle.Potions.Add(potion with { Ends = turn.Now + potion.Seconds });
    }
}
