/*
 * Limits the world map to clicks on one province, highlights it and ends when a click is reported.
 * IsReady first waits for the map and for the required scouting state. Cleanup lifts the limit and
 * stops listening, so later clicks elsewhere work again.
 */
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player clicks a province on the world map, either to scout it or to enter it after scouting.</summary>
public sealed class ClickProvinceStep(TutorialHelpers helpers, OffsetCoordinate cellPosition, bool mustBeScouted)
    : TutorialStep(helpers)
{
    private bool isClicked;

    /// <summary>
    /// With mustBeScouted false, an already scouted province keeps the step from becoming ready.
    /// </summary>
    protected override bool IsReady => Map is not null && Helpers.IsProvinceScouted(cellPosition) == mustBeScouted;

    protected override bool IsDone => isClicked;

    protected override bool IsTargetThere => Map is not null;

    protected override Vector2 ArrowPosition => Helpers.GetScreenRectForWorldMapProvince(cellPosition).Center;

    private WorldMapViewController? Map => Helpers.Find<WorldMapViewController>();

    public override void Cleanup()
    {
        // The map is looked up anew and may be gone by now, in which case nothing needs to be
        // reset.
        Map?.RestrictProvinceClickToCellPosition = null;
        Helpers.ProvinceClicked.Remove(OnClick);
        base.Cleanup();
    }

    protected override void PrepareForUserInteraction()
    {
        Map!.RestrictProvinceClickToCellPosition = cellPosition;
        Rect RectGetter() => Helpers.GetScreenRectForWorldMapProvince(cellPosition);
        Helpers.ScreenMask.RestrictInput(RectGetter, canvasToMask: null);
        Helpers.ScreenMask.ShowMask(RectGetter, Helpers.ScreenMask.CircleTexture, TutorialConsts.WaitTimeForScreenMask);
        Helpers.ProvinceClicked.Listen(OnClick);
        Helpers.UnlockMap();
    }

    /// <summary>
    /// Does not compare the province, because the map was limited to cellPosition before listening
    /// began.
    /// </summary>
    private void OnClick(IWorldMapProvince province) => isClicked = true;
}
