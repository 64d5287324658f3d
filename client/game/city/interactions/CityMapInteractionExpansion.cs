using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Interactions.Controls;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>
/// The player picks one of the plots for sale; whoever asked for the mode buys it. The bar stays while none is picked, since its
/// cancel button is the only way out on the screen.
/// </summary>
public sealed class CityMapInteractionExpansion(CityBottomViewController bottomBar)
    : AbstractSelectEntityInteraction<ExpansionConfig, Action<GridPosition>>
{
    private const float BUILDING_ALPHA = 0.5f;

    private Action<GridPosition>? buyAction;

    public override void Enter(ExpansionConfig config, Action<GridPosition> buy)
    {
        base.Enter(config, buy);
        bottomBar.ShowConfirmationBottomMenu(Buy, Cancel);
        Deselect();
        buyAction = buy;
        Camera.IsInputAllowed = true;
        Grid.ToggleGrid(true);
        MapView.SetAllBuildingAlpha(BUILDING_ALPHA);
    }

    public override void Exit()
    {
        base.Exit();
        Deselect();
        bottomBar.HideConfirmationBottomMenu();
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

    private void Select(ICityEntity plot)
    {
        SelectEntity(plot);
        bottomBar.EnableApproveConfirmationBottomMenu(true);
        Highlight(plot, isOccupied: false);
    }

    private void Deselect()
    {
        DeselectEntity();
        Grid.ClearGridHighlighting();
        bottomBar.EnableApproveConfirmationBottomMenu(false);
    }

    private void Buy()
    {
        if (SelectedEntity?.Position is not { } position)
            return;
        var buy = buyAction;
        ChangeMode.Fire(CityActionState.DEFAULT);
        buy?.Invoke(position);
    }
}
