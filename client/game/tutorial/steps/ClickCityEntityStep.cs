/*
 * Finds the building at a position, brings it into view and waits before the player may click. A
 * button then covers the building and passes its click on as a tap on exactly this building. The
 * step ends when the building is selected, not at the click itself.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>
/// The player clicks a building. A click counts anywhere on the building, even where another building stands in front.
/// </summary>
public sealed class ClickCityEntityStep(TutorialHelpers helpers, GridPosition positionOfEntity) : TutorialStep(helpers)
{
    private ICityEntity? entity;
    private Button? button;
    private double readyAt;

    public float WaitForSeconds { get; init; } = TutorialConsts.WaitTimeForCameraMovement;

    /// <summary>
    /// The building must still stand at the position. If it was found at 10 seconds with a wait of
    /// 2, the step is ready from 12 on.
    /// </summary>
    protected override bool IsReady => entity is { IsInteractionDisabled: false } && Stage.Current.Time.Elapsed >= readyAt
        && Helpers.GetCityEntityAtGridPosition(positionOfEntity) == entity;

    protected override bool IsDone => entity is not null && Helpers.SelectedEntity == entity;

    protected override bool IsTargetThere => Helpers.GetCityEntityAtGridPosition(positionOfEntity) == entity;

    protected override Vector2 ArrowPosition => entity is null ? default : Helpers.GetScreenRectForCityEntity(entity).Center;

    public override void Cleanup()
    {
        base.Cleanup();
        button.OrNull()?.Clicked -= OnClick;
        Helpers.HudMediator.RemoveButton();
    }

    protected override void WhileWaitingForConditions()
    {
        var found = Helpers.GetCityEntityAtGridPosition(positionOfEntity);
        // The same building must not restart the wait or move the view again. Only a different one
        // gets past this line.
        if (found == entity || found is null)
            return;
        entity = found;
        readyAt = Stage.Current.Time.Elapsed + WaitForSeconds;
        Helpers.DeselectSelectedCityEntity();
        Helpers.ShowInCity(
            entity.Position.ToVector() + new Vector2(entity.Width, entity.Length) / 2,
            Character is null ? default : TutorialConsts.BelowSpeech);
    }

    protected override void PrepareForUserInteraction()
    {
        // Selection may have changed during the wait. If the building were still selected, IsDone
        // would be true without a click.
        Helpers.DeselectSelectedCityEntity();
        Rect RectGetter() => Helpers.GetScreenRectForCityEntity(entity!);
        button = Helpers.HudMediator.CoverWithButton(RectGetter);
        button.Clicked += OnClick;
        Helpers.ScreenMask.ShowMask(RectGetter, Helpers.ScreenMask.CircleTexture, TutorialConsts.WaitTimeForScreenMask);
        Helpers.ScreenMask.RestrictInput(RectGetter, button.Node.GetInParents<Canvas>()?.Root);
    }

    /// <summary>
    /// The covering button receives the click in place of the map, so the tap has to be passed on
    /// here.
    /// </summary>
    private void OnClick() => Helpers.TapCityEntity(entity!);
}
