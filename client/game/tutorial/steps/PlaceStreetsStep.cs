using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Interactions.Placing;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player draws a street along given cells, either with a click on each cell or in one stroke.</summary>
public sealed class PlaceStreetsStep(TutorialHelpers helpers, IInputController input, IReadOnlyList<GridPosition> gridPositions)
    : TutorialStep(helpers)
{
    private int placed;

    protected override bool IsReady => Drawing is not null;

    protected override bool IsDone => placed == gridPositions.Count;

    protected override bool IsTargetThere => Drawing is not null;

    protected override Vector2 ArrowPosition => CellRect.Center;

    private CityMapInteractionPlaceStreet? Drawing => Helpers.Interaction as CityMapInteractionPlaceStreet;

    private Rect CellRect => Helpers.GetScreenRectForGridPosition(gridPositions[Math.Min(placed, gridPositions.Count - 1)]);

    // The area that takes touches. It is twice as high as the cell, which is too flat for a finger.
    private Rect TouchRect
    {
        get
        {
            var cell = CellRect;
            return cell with { Y = cell.Y - cell.Height / 2, Height = 2 * cell.Height };
        }
    }

    public override void Cleanup()
    {
        base.Cleanup();
        Helpers.HudMediator.RemoveButton();
    }

    protected override void PrepareForUserInteraction()
    {
        // After an interruption, the player draws the street again from its first cell.
        placed = 0;
        var button = Helpers.HudMediator.CoverWithButton(() => TouchRect);
        HighlightCell();
        Helpers.ScreenMask.RestrictInput(() => TouchRect, button.Node.GetInParents<Canvas>()?.Root);
    }

    protected override void WhileWaitingForPlayer()
    {
        if (input.TouchCount == 0)
            return;

        // A finger that does not move must not place a second street.
        var touch = input.GetTouch(0);
        if (!TouchRect.Contains(touch.Position) || (touch.Phase != TouchPhase.Began && touch.Delta == default))
            return;
        Drawing!.PlaceStreetAt(gridPositions[placed]);
        placed++;
        Helpers.ScreenMask.HideMask();
        HighlightCell();
    }

    private void HighlightCell() => Helpers.ScreenMask.ShowMask(
        () => CellRect, Helpers.ScreenMask.CircleTexture, TutorialConsts.WaitTimeForScreenMask);
}
