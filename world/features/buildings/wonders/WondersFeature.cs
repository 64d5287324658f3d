using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>
/// The ancient wonders: buildings that need runes or knowledge points before each level. Other players can help with the points.
/// </summary>
internal sealed class WondersFeature : Feature
{
    private const int Hour = 3600;

    public override IEnumerable<Resource> AddedResources =>
    [
        .. People.Both.SelectMany(WonderDesigns.Of).DistinctBy(design => design.BaseName).Select(design => new Resource(
            new GoodConfigurationVO
            {
                id = WonderDesigns.ShardsOf(design), name = design.Name, description = "Nine of these runes awaken the wonder.",
            },
            "ancient_wonder_shards")),
        new(
            new GoodConfigurationVO
            {
                id = Wonders.FreeKnowledge, name = "Shared Knowledge", description = "For the wonders of your fellows.",
            },
            "basic_resources"),
    ];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", WonderEffects.Configs),
        StaticTables.Of("effects.EffectConfigTooltips", WonderEffects.Explanations),
        StaticTables.Of("effects.NewAwEffects", WonderEffects.Successors),
    ];

    public override IEnumerable<EffectVO> Effects(Turn turn) => WonderEffects.Of(turn.City);

    public override IEnumerable<Design> AddedDesigns(People people) => WonderDesigns.Of(people);

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        WonderQuarter.Lay(city, chance);
        city.Stock.Add(Wonders.BrokenShards, 10);
        city.Stock.Add(Wonders.FreeKnowledge, 12);
        foreach (var design in WonderDesigns.Of(city.People))
            city.Stock.Add(WonderDesigns.ShardsOf(design), 4);
    }

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not BuildingTargetVO { entityId: var id, ownerId: var ownerId } || item.KnowledgePoints == 0)
            return false;
        var owner = Wonders.Owner(turn, ownerId);
        var room = owner == turn ? -1 : Wonders.RoomForHelp(owner);
        var points = room > 0 ? Math.Min(item.KnowledgePoints, room) : item.KnowledgePoints;
        Wonders.Invest(turn, ownerId, owner.City.Get(id).Blueprint.Design.BaseName, points);
        AncientWonderService.TellOfOther(turn, ownerId);
        return true;
    }

    public override void CatchUp(Turn turn)
    {
        if (Locals.IsLocal(turn.PlayerId) && turn.City.WonderHelpDay == 0)
        {
            WonderQuarter.Vary(turn.City, turn.PlayerId);
            turn.City.WonderHelpDay = turn.Now / Wonders.Day;
        }

        Wonders.Align(turn.City);
        if (Locals.IsLocal(turn.PlayerId))
            WonderQuarter.BuildOn(turn.City);
        else
            LetNeighboursHelp(turn);
    }

    /// <summary>Gives the player broken shards, runes or mana for certain deeds.</summary>
    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Gained { Type: Reward.OfRunes })
            FindRunes(turn, deed.Amount);
        if (deed is Cast && (int)WonderEffects.Of(turn.City, WonderEffects.Mana) is > 0 and var mana)
        {
            Treasury.Receive(turn.City, Resources.Mana, mana);
            turn.City.ManaFromSpells += mana;
        }

        if (deed is not (Researched or Solved))
            return;
        Treasury.Receive(turn.City, Wonders.BrokenShards, deed is Researched ? 2 : 1);
        if (Wonders.Known(turn.City).Any() && turn.Chance.Next(3) == 0)
            FindRunes(turn, 1);
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        data.ancient_wonder_phases = WonderRecords.PhasesOf(turn, turn);
        turn.Responses.Add(CountersOf(turn));
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseAncientWonderServicePhaseUpdated { ResponseData = WonderRecords.PhasesOf(turn, turn) },
        CountersOf(turn),
    ];

    private static ResponseEffectsServiceUpdateCounters CountersOf(Turn turn) =>
        new() { ResponseData = WonderEffects.Counters(turn.City) };

    // Gives runes of a random wonder that the player knows. A player who knows no wonder yet gets broken shards instead.
    private static void FindRunes(Turn turn, int amount)
    {
        Design[] known = [.. Wonders.Known(turn.City)];
        var runes = known.Length > 0 ? WonderDesigns.ShardsOf(known[turn.Chance.Next(known.Length)]) : Wonders.BrokenShards;
        Treasury.Receive(turn.City, runes, amount);
    }

    // Adds the knowledge points that computer-run neighbours give to the player's wonders as time passes.
    private static void LetNeighboursHelp(Turn turn)
    {
        foreach (var phase in turn.City.WonderPhases.Values.Where(phase => !phase.NeedsRunes && phase.Missing > 0))
        {
            foreach (var (number, helper) in Helpers(turn).Index())
            {
                var visits = (turn.Now - phase.Since) / ((6 + 5 * number) * Hour);
                var more = (int)Math.Min(visits * (3 + number), phase.Required / 6) - phase.Given.GetValueOrDefault(helper);
                // The last point is left to the player.
                more = Math.Min(more, phase.Missing - 1);
                if (more > 0)
                    phase.Given[helper] = phase.Given.GetValueOrDefault(helper) + more;
            }
        }
    }

    private static IEnumerable<int> Helpers(Turn turn) =>
        Enumerable.Range(0, 3).Select(number => Locals.IdAt((turn.PlayerId * 7 + number * 31) % Locals.Count));
}
