using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>The mode in which the player chooses a plot of land to buy.</summary>
public sealed class CityMapInteractionExpansion(CityBottomViewController bottomBar, ICityModelDataProvider city)
    : AbstractSelectEntityInteraction<ExpansionConfig, Action<GridPosition>>
{
    private const float BuildingAlpha = 0.5f, ScreenEdge = 0.12f;

    private Action<GridPosition>? buyAction;

    public override void Enter(ExpansionConfig config, Action<GridPosition> buy)
    {
        base.Enter(config, buy);
        Deselect();
        buyAction = buy;
        Camera.IsInputAllowed = true;
        Grid.ToggleGrid(true);
        MapView.SetAllBuildingAlpha(BuildingAlpha);
        PanToNearestPlot();
    }

    public override void Exit()
    {
        base.Exit();
        Deselect();
        buyAction = null;
        Grid.ToggleGrid(false);
        MapView.SetAllBuildingAlpha(1);
    }

    public override void Cancel()
    {
        if (SelectedEntity is null)
            base.Cancel();
        else
            Deselect();
    }

    public override void HandleJustReleased(ICityEntity? entity)
    {
        if (HasPanned())
            return;
        if (entity is not null && entity.IsExpansion())
            Select(entity);
        else
            Deselect();
    }

    // In a large city, all plots for sale may be out of sight. Then the camera moves to the nearest one.
    private void PanToNearestPlot()
    {
        if (Camera.GetCamera() is not { } camera)
            return;
        var size = Stage.Current.ScreenSize;
        var edge = size * ScreenEdge;
        var view = new Rect(edge.X, edge.Y, size.X - 2 * edge.X, size.Y - 2 * edge.Y);
        var nearest = city.GetAllBuildings().Where(entity => entity.IsExpansion())
            .MinBy(plot => Vector2.Distance(OnScreen(plot), size / 2));
        if (nearest is not null && !view.Contains(OnScreen(nearest)))
            Camera.PanToAnimated(nearest.Position);

        Vector2 OnScreen(ICityEntity plot) => camera.WorldToScreen(CityGridProjectionHelper.GetWorldPositionOfEntityCenter(plot));
    }

    private void Select(ICityEntity plot)
    {
        SelectEntity(plot);
        bottomBar.ShowConfirmationBottomMenu(() => Buy(plot.Position), Deselect);
        Highlight(plot, isOccupied: false);
    }

    private void Deselect()
    {
        DeselectEntity();
        Grid.ClearGridHighlighting();
        bottomBar.HideConfirmationBottomMenu();
    }

    private void Buy(GridPosition position)
    {
        var buy = buyAction;
        ChangeMode.Fire(CityActionState.DEFAULT);
        buy?.Invoke(position);
    }
}
