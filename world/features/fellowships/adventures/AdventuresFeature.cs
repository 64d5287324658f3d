using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class AdventuresFeature : Feature
{
    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(
            AdventurePlace.Lanterns, "Lanterns", "For the places on an adventure where the sun does not go.", "adventurer_items"),
        Resources.Plain(
            AdventurePlace.Horns, "Signal Horns", "On an adventure, they tell the others where you are. And everybody else.",
            "adventurer_items"),
        Resources.Plain(
            AdventurePlace.Satchels, "Satchels", "Packed for an adventure, with something sweet at the bottom.",
            "adventurer_items"),
    ];

    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("help.FeaturesHelpData", [AdventureHelp.Screen])];

    public override IEnumerable<StaticTables.Table> EventFiles => [StaticTables.OfEvent(Adventures.Type, new()
    {
        type = Adventures.Type,
        subtype = Adventures.Type,
        components =
        [
            new EventIntroComponentVO
            {
                type = Adventures.Type, subtype = Adventures.Type, headline = "Pack your satchels!", instructions = [],
            },
            new WaypointPositionsComponentVO
            {
                positions =
                [
                    .. AdventurePlace.Map.Concat(AdventurePlace.Pit).Select(place => new WaypointPositionVO
                    {
                        id = place.Id, type = place.Type, theme = place.Theme, path = place.Way,
                    }),
                    new WaypointPositionVO { id = "stage_finish", type = "flag", theme = "", path = "" },
                ],
            },
            new ChestsComponentVO
            {
                chests = [.. Chests.Select(
                    chest => new ChestVO { id = chest.Id, name = "", description = "", type = "", subType = Adventures.Type })],
            },
            new ChestCostsComponentVO { chestCosts = [.. Chests.Select(chest => chest.Costs)] },
        ],
    })];

    private static IEnumerable<AdventureChest> Chests => Enumerable.Range(1, AdventurePlace.PitStage)
        .SelectMany(
            stage =>
                AdventurePlace.On(stage).SelectMany(place => AdventureSize.All.SelectMany(size => place.ChestsOn(stage, size))));

    public static bool IsOpenTo(Turn turn) => turn.City.Has(GameParts.Adventures) && !turn.City.IsTutorialPending
        && turn.Players.FindFellowship(turn.Player.Fellowship) is not null;

    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        occasion.Kind == Recurring.FellowshipAdventure && IsOpenTo(turn) ? new() { name = "Fellowship Adventure" } : null;

    public override void CatchUp(Turn turn)
    {
        if (!Locals.IsLocal(turn.PlayerId) && turn.Player.Id != 0)
            AdventureDays.CatchUp(turn);
    }

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) => Adventures.Running(turn) is { } running
        ? [AdventureRecords.Overview(turn, running), AdventureRecords.Places(turn), AdventureRecords.Helpers(turn),
            AdventureRecords.Gifts(turn)]
        : [];
}
