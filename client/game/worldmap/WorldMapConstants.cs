/*
 * Names the asset bundle and default sprite for the progress difficulty, and lists the border
 * names for the green and paper styles.
 */
namespace Tessary.Client.Game.WorldMap;

public static class WorldMapConstants
{
    public const string WORLDMAP_PROGRESS_DIFFICULTY_ASSET_BUNDLE = "worldmap_progress_difficulty";
    /// <summary>
    /// Is a sprite's name, not a number, and therefore a string.
    /// </summary>
    public const string WORLDMAP_PROGRESS_DIFFICULTY_DEFAULT_SPRITE = "1";

    public static readonly string[] GREEN_BORDERS =
        ["blank", "lake", "path", "rocks1", "rocks2", "unique", "woods1", "woods2", "woods3"];

    public static readonly string[] PAPER_BORDERS = ["blank", "plains", "rocks", "tree"];
}
