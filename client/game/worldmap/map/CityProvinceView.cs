/*
 * Draws a cell that belongs to a player's city, or could. The inherited Show asks for the tile,
 * whose name depends on the owner's level and race and on whether the cell is scouted, and then
 * hangs a panel with the owner's data over it.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class CityProvinceView : ProvinceView<IPlayerProvince, WorldMapInfoCityView>
{
    public const string ViewTemplate = "WorldMapCityProvinceTemplate";

    /// <summary>
    /// The fallback also reduces the race to two: an owner of any race but Humans gets the level 4
    /// picture of the Elves.
    /// </summary>
    private const int DefaultLevel = 4;

    public override string TemplateName => ViewTemplate;

    protected override string PanelName => "WorldMapInfoCity";

    /// <summary>
    /// FillPanel relies on this test, because it passes the owner on without a null check of its
    /// own.
    /// </summary>
    protected override bool NeedsPanel => !Province.IsEmpty;

    protected override string GetTileName() => TileOfState(
        Province.ProvincePlayerInformation is { } owner
            ? CellTypeHelper.GetCityTile(owner.Level, owner.Player.Race)
            : CellTypeHelper.EMPTY_TILE);

    // If there is no picture for the city's level, shows the picture of the default level.
    protected override Sprite? FindTile() =>
        base.FindTile() ?? (Province is PlayerProvince { ProvincePlayerInformation: { } owner }
        ? Sprites.GetTileSprite(TileOfState(
            CellTypeHelper.GetCityTile(DefaultLevel, owner.Player.Race == Race.Humans ? Race.Humans : Race.Elves)))
        : null);

    protected override Node ParentOfPanel(WorldMapViewData parents) => parents.DiscoveredCitiesInfoParent;

    protected override void FillPanel(WorldMapInfoCityView panel) => panel.UpdateInfo(Province.ProvincePlayerInformation!);

    private string TileOfState(string type) =>
        Province.IsScouted ? CellTypeHelper.GetScoutedTile(type) : CellTypeHelper.GetUnscoutedTile(type);
}
