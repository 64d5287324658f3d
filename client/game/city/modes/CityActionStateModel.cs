using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Modes;

public interface ICityActionStateModel
{
    CityActionState? CurrentState { get; }

    ICityEntity? SelectedEntity { get; }

    /// <summary>The spell as it was when the player chose it. Its amount may be outdated.</summary>
    ISpellItem? SelectedSpell { get; }
}

public interface ICityActionStateModelSetter
{
    bool AllowSelection { get; set; }

    bool AllowDeselection { get; set; }

    ICityEntity? RestrictSelectionToEntity { get; set; }

    ISpellItem? SelectedSpell { set; }

    /// <summary>
    /// Only the interaction controller may call this. To change the mode, fire <see cref="CityChangeModeSignal"/>.
    /// </summary>
    void UpdateState(CityActionState mode);
}

/// <summary>Holds the mode of the city map, and the selected entity and spell.</summary>
public sealed class CityActionStateModel(
    CityModeUpdatedSignal.Trigger modeUpdated, CityEntitySelectedSignal.Trigger selected,
    CityEntityDeselectedSignal.Trigger deselected)
    : InvalidatableModel, ICityActionStateModel, ICityActionStateModelSetter
{
    public CityActionState? CurrentState { get; private set; }

    public ICityEntity? SelectedEntity { get; private set; }

    public ISpellItem? SelectedSpell { get; set; }

    public bool AllowSelection { get; set; } = true;

    public bool AllowDeselection { get; set; } = true;

    public ICityEntity? RestrictSelectionToEntity { get; set; }

    public void UpdateState(CityActionState mode) => modeUpdated.Fire(CurrentState = mode);

    /// <summary>
    /// Changes the selection first. So when the deselection is announced, <see cref="SelectedEntity"/> is already the new entity.
    /// </summary>
    public void UpdateSelectedEntity(ICityEntity? entity)
    {
        var previous = SelectedEntity;
        if (previous == entity)
            return;
        SelectedEntity = entity;
        if (previous is not null)
            deselected.Fire(previous);
        if (entity is not null)
            selected.Fire(entity);
    }

    public void DeselectEntity() => UpdateSelectedEntity(null);

    public override void Invalidate()
    {
        CurrentState = null;
        SelectedEntity = null;
        SelectedSpell = null;
    }

    [Inject]
    private void InitalizeEntityRemoval(CityEntityRemovedSignal entityRemoved, RemoveCityEntityViewSignal previewRemoved)
    {
        entityRemoved.Listen(OnEntityRemoved);
        previewRemoved.Listen(OnEntityRemoved);
    }

    private void OnEntityRemoved(ICityEntity entity)
    {
        if (entity == SelectedEntity)
            DeselectEntity();
    }
}
