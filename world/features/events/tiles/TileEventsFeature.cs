namespace Tessary.World.Features;

internal sealed class TileEventsFeature : Feature
{
    private const string Tools = "tile_event_tools";

    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(TileTool.All[0].Id, "Tile Tool", "Clears one tile of the festival's board.", Tools),
        Resources.Plain(TileTool.All[1].Id, "Column Tool", "Clears a column of the festival's board.", Tools),
        Resources.Plain(TileTool.All[2].Id, "Area Tool", "Clears a tile of the festival's board and all around it.", Tools),
        Resources.Plain(TileTheme.Charge, "Reveal Charge", "Enough of them show where things lie hidden.", "event_currency"),
    ];

    public override IEnumerable<Theme> AddedThemes => TileTheme.Boards;
}
