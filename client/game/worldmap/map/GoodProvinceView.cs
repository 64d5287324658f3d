/*
 * Draws a province that yields a good. The tile follows from the good's type and from whether the
 * cell is scouted. As long as the province is not completed, a panel shows the good's icon, the
 * difficulty and the number of encounters done.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class GoodProvinceView : ProvinceView<IGoodProvince, WorldMapInfoGoodView>
{
    public const string ViewTemplate = "WorldMapGoodProvinceTemplate";

    [Inject] private readonly IProvinceDifficultyModelGetter difficulties = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;

    public override string TemplateName => ViewTemplate;

    protected override string PanelName => "WorldMapInfoGood";

    /// <summary>
    /// The type pattern also guards the cast to GoodProvince in FillPanel: another implementation
    /// of IGoodProvince gets no panel.
    /// </summary>
    protected override bool NeedsPanel => Province is GoodProvince { IsCompleted: false };

    protected override string GetTileName() =>
        Province.IsScouted ? CellTypeHelper.GetScoutedTile(Province.Type) : CellTypeHelper.GetUnscoutedTile(Province.Type);

    protected override void FillPanel(WorldMapInfoGoodView panel)
    {
        // May be null. The panel then gets the default sprite, no title and white, and the gap is
        // reported once the panel is filled.
        var difficulty = difficulties.GetProvinceDifficultyById(((GoodProvince)Province).Difficulty);
        var progressSprite = assets.GetUISprite(
            difficulty is null ? WorldMapConstants.WORLDMAP_PROGRESS_DIFFICULTY_DEFAULT_SPRITE : $"{difficulty.Id}",
            WorldMapConstants.WORLDMAP_PROGRESS_DIFFICULTY_ASSET_BUNDLE);
        panel.UpdateDifficulty(difficulty?.Title, difficulty?.Color ?? Color.White);
        panel.GoodIcon.Sprite = Sprites.GetTileIcon(Province.Type);
        panel.UpdateProgress(Province.NumberOfCompletedEncounters, Province.NumberOfTotalEncounters, progressSprite);
        panel.Node.SiblingIndex = 0;
        if (difficulty is null)
        {
            ErrorTracking.RecordException(
                "NoDifficultyConfigured", $"Province {Province.CellPosition} has no difficulty configured");
        }
    }
}
