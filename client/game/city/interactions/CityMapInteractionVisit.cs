using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>The mode in another player's city. The player can select buildings, but cannot change anything.</summary>
public sealed class CityMapInteractionVisit : AbstractSelectEntityInteraction<ICityEntity?, ICityEntityConfig?>
{
    public override void Enter(ICityEntity? entity, ICityEntityConfig? config)
    {
        base.Enter(entity, config);
        Grid.ToggleGrid(false);
        Grid.ClearGridHighlighting();
        Camera.IsInputAllowed = true;
    }

    public override bool PicksByPicture(ICityEntity? onCell) => true;

    public override void HandleJustReleased(ICityEntity? entity)
    {
        base.HandleJustReleased(entity);
        if (HasPanned())
            return;
        if (entity is null || entity.IsStreet() || entity.IsExpansion())
        {
            if (Constraints.AllowDeselection)
                DeselectEntity();
        }
        else if (IsAllowedToSelectEntity(entity))
        {
            MapView.StartWobbling(entity);
            MapView.ExecuteSelectBehavior(entity);
        }
    }

    protected override void OnCityEntitySelected(ICityEntity entity) => MapView.SelectEntity(entity);
}
