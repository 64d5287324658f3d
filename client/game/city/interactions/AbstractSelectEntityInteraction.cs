/*
 * Gives modes access to the shared selection, to the commands that change it and to the highlight
 * on the grid. The selection lives in the action state and not in the mode, which is why it can
 * outlast a switch. `Enter` subscribes to the selection signals, and `Exit` of the base class ends
 * these subscriptions, so subclasses that override either method must call the base.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>A mode that uses the selected entity. The entity can stay selected when the mode changes.</summary>
public abstract class AbstractSelectEntityInteraction<T1, T2> : AbstractCityMapInteraction<T1, T2>
{
    [Inject] private readonly ICityActionStateDataProvider actionState = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly CitySelectEntityCommand select = null!;
    [Inject] private readonly CityDeselectEntityCommand deselect = null!;
    [Inject] private readonly CityEntitySelectedSignal selected = null!;
    [Inject] private readonly CityEntityDeselectedSignal deselected = null!;

    protected ICityEntity? SelectedEntity => actionState.SelectedEntity;

    /// <summary>
    /// Read from the settings on first use and then kept. If the settings have no colours, the
    /// defaults of `GridColors` apply.
    /// </summary>
    protected GridColors GridColors => field ??= settings.GetGridColors() ?? new GridColors();

    /// <summary>
    /// A subclass overrides this and the area colour to change how `Highlight` marks free space.
    /// </summary>
    protected virtual Color FreeGridBorderColor => GridColors.FreeSpaceBorder;

    protected virtual Color FreeGridAreaColor => GridColors.FreeSpaceArea;

    public override void Enter(T1 first, T2 second)
    {
        base.Enter(first, second);
        Subscribe(selected, OnCityEntitySelected);
        Subscribe(deselected, OnCityEntityDeselected);
    }

    protected virtual void OnCityEntitySelected(ICityEntity entity)
    {
    }

    protected virtual void OnCityEntityDeselected(ICityEntity entity)
    {
    }

    protected void SelectEntity(ICityEntity? entity) => select.Execute(entity);

    protected void DeselectEntity() => deselect.Execute();

    protected void Highlight(ICityEntity entity, bool isOccupied) =>
        Grid.HighlightEntity(entity, isOccupied, FreeGridBorderColor, FreeGridAreaColor);
}
