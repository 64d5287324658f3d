/*
 * Connects the cauldron to the game's feature hooks: it publishes the static tables and resources,
 * prepares a city's kettle and reports active potions to the client. CatchUp brings the saved
 * state up to the current time, and StartUp, Effects, Totals and Sources then read that state. The
 * rules themselves live in Brewing, Studying and CauldronWeek, which all work on the same
 * City.Kettle.
 */
using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>The witch's cauldron in the academy.</summary>
internal sealed class CauldronFeature : Feature
{
    private const int FirstGoblets = 6, FirstWitchPoints = 1500;

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", PotionKind.All.Select(kind => kind.Describe())),
        StaticTables.Of("help.FeaturesHelpData", [CauldronHelp.Screen]),
    ];

    public override IEnumerable<StaticTables.Table> EventFiles =>
    [
        StaticTables.OfEvent("cauldron", new SeasonalEventStaticDataVO
        {
            type = "cauldron", subtype = "cauldron", components = [CauldronFormulas.Values],
        }),
    ];

    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(Brewing.WitchPoints, "Witch Points", "The witch keeps count, on the inside of her hat.", "cauldron"),
        Resources.Plain(
            Studying.Diplomas, "Research Diploma",
            "For every chapter that you have researched to the last word. Each unlocks a potion effect.",
            "cauldron"),
    ];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        city.Kettle = new Kettle();
        if (start != StartingWorld.Advanced)
            return;
        // Next excludes its upper bound, so the first ten effects start at a level from 1 to 4.
        foreach (var kind in PotionKind.All.Take(10))
            city.Kettle.Levels[kind.Id] = chance.Next(1, 5);
    }

    public override void CatchUp(Turn turn)
    {
        var city = turn.City;
        var kettle = city.Kettle;
        // The diploma count is derived afresh here, so any other change to this stock is
        // overwritten at the next catch-up.
        city.Stock.Amounts[Studying.Diplomas] = Studying.DiplomasOf(city);
        Brewing.CatchUp(turn);
        if (!city.Has(GameParts.Cauldron))
            return;
        if (!kettle.IsWelcomed)
        {
            // The flag is saved with the city, so the welcome gift comes only once, at the first
            // catch-up that finds the cauldron.
            kettle.IsWelcomed = true;
            city.Stock.Add(Tournaments.Goblets, FirstGoblets);
            city.Stock.Add(Brewing.WitchPoints, FirstWitchPoints);
        }

        // Without a request from the player the week stays unmarked, so the notice is still given
        // at a later request in the same phase.
        if (!turn.IsAsking)
            return;
        var week = new CauldronWeek(turn);
        // The saved week number limits each notice to one per week. The two branches cannot
        // compete, because IsAboutToEnd needs the studying phase, which excludes brewing.
        if (week.IsBrewing && kettle.BeginToldIn != week.Number)
        {
            kettle.BeginToldIn = week.Number;
            Notifier.Tell(turn, new Notice { Type = Notice.CauldronBrewing });
        }
        else if (week.IsAboutToEnd && kettle.EndToldIn != week.Number)
        {
            kettle.EndToldIn = week.Number;
            Notifier.Tell(turn, new Notice { Type = Notice.CauldronEnd });
        }
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        if (!turn.City.Has(GameParts.Cauldron))
            return;
        data.cauldron = new CauldronWeek(turn).Record();
        data.lastUsedGobletResult = CauldronRecords.GobletResult(turn.City);
    }

    /// <summary>
    /// The remaining time is positive only for potions that have not ended, so this relies on
    /// CatchUp having removed the expired ones.
    /// </summary>
    public override IEnumerable<EffectVO> Effects(Turn turn) =>
        turn.City.Kettle.Potions.Select(potion => PotionKind.Get(potion.Effect).Effect((int)(potion.Ends - turn.Now)));

    public override IEnumerable<ServerResponse> Totals(Turn turn) => turn.City.Has(GameParts.Cauldron)
        ? [new ResponseCauldronServiceGetLastUsedGobletResult { ResponseData = CauldronRecords.GobletResult(turn.City) }]
        : [];

    public override IEnumerable<EffectSourceVO> Sources(Turn turn) => CauldronRecords.Sources(turn.City);
}
