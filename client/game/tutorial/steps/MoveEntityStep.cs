/*
 * Waits for the move mode, finds the building at its starting position and lets the player drag it
 * to one target only. While the player acts, the limits are set again and a lost selection is
 * restored. Cleanup removes the limit, the marked area and the finger animation.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Interactions;
using Tessary.Client.Game.City.Interactions.Placing;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player drags a building to a marked place.</summary>
public sealed class MoveEntityStep(TutorialHelpers helpers, GridPosition positionOfEntity, GridPosition moveToPosition)
    : TutorialStep(helpers)
{
    /// <summary>
    /// Looked up once and then kept, since a lookup at the starting position would miss the
    /// building after it has moved.
    /// </summary>
    private ICityEntity? entity;

    protected override bool IsReady => Moving is not null && entity is not null;

    /// <summary>
    /// Hovering over the target is not enough. The building must be out of the player's hand, and
    /// its original position must be the target too.
    /// </summary>
    protected override bool IsDone => entity is { IsInHand: false } moved
        && moved.Position == moveToPosition && moved.GetOriginalPosition() == moveToPosition;

    protected override bool IsTargetThere => Moving is not null;

    protected override Vector2 ArrowPosition => Helpers.ScreenPositionForGridPosition(CentreCellAt(moveToPosition));

    private CityMapInteractionMove? Moving => Helpers.Interaction as CityMapInteractionMove;

    public override void Cleanup()
    {
        Moving?.OnlyAllowMovingToGridPosition = GridPosition.UnsetPosition;
        Helpers.ClearSecondGridHighlightArea();
        Helpers.HudMediator.StopFingerTween();
        base.Cleanup();
    }

    protected override void WhileWaitingForConditions()
    {
        // The lookup is part of the condition and runs only in move mode. If it finds nothing,
        // entity stays null and the next call tries again.
        if (entity is not null || Moving is null || (entity = Helpers.GetCityEntityAtGridPosition(positionOfEntity)) is null)
            return;
        // Shows the midpoint between start and target. A 2 by 2 building that goes from (0, 0) to
        // (6, 4) has the centres (1, 1) and (7, 5), so the view aims at (4, 3).
        Helpers.ShowInCity((CentreCellAt(entity.Position) + CentreCellAt(moveToPosition)) / 2, default);
    }

    protected override void PrepareForUserInteraction()
    {
        Helpers.ScreenMask.RestrictInput(() => default, canvasToMask: null);
        Helpers.UnlockMap();
        Restrict();
        Helpers.SetSecondGridHighlightArea(moveToPosition, entity!.Width, entity.Length);

        // Selects the building, because a selected building can be dragged even where another building covers it.
        Helpers.SelectCityEntity(entity);
        // Reads the position at each call, so the finger starts from where the building is now.
        Helpers.HudMediator.StartFingerTween(() => (CellAt(entity.Position), CellAt(moveToPosition)));
    }

    protected override void WhileWaitingForPlayer()
    {
        // Moving returns the current interaction, and a new one would not carry the limit yet.
        Restrict();
        // Deselecting is forbidden, but the selection can still be empty. After success it is left
        // alone.
        if (Helpers.SelectedEntity is null && !IsDone)
            Helpers.SelectCityEntity(entity!);
    }

    private void Restrict()
    {
        Moving?.OnlyAllowMovingToGridPosition = moveToPosition;
        Helpers.SetSelectionRestrictions(new CityMapUserInteractionConstraints(
            AllowSelection: true, AllowDeselection: false, AllowLongHold: false, AllowCollect: false, entity));
    }

    /// <summary>
    /// Gives the centre of the whole building in grid units, not of one cell. It needs entity to be
    /// set.
    /// </summary>
    private Vector2 CentreCellAt(GridPosition position) => position.ToVector() + new Vector2(entity!.Width, entity.Length) / 2;

    private Vector2 CellAt(GridPosition position) =>
        Helpers.ScreenPositionForGridPosition(position.ToVector() + new Vector2(0.5f));
}
