using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Selling;

/// <summary>A dialog for selling a building. It closes when the building has left the city.</summary>
public abstract class AbstractSellContent : AbstractContent<ICityEntity>
{
    [Inject] private readonly CityRemoveBuildingCommand removeBuilding = null!;

    private bool isGone;

    // What a sale brings depends on both values. If they have changed, the window is out of date and must not sell.
    private (bool CanBeCalledOff, bool IsBeingBuilt) shownStage;

    protected ICityEntity CityEntity { get; private set; } = null!;

    [Callable]
    public void Sell()
    {
        if (!CityEntity.CityEntityConfig.IsResaleable)
            Log.Error($"{GetType().Name}: ERROR: building cannot be sold!");
        else if (StageOf(CityEntity) != shownStage)
            Close();
        else if (!isGone && !TryOpenConfirmation())
            removeBuilding.Execute(CityEntity, true);
    }

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        CityEntity = entity;
        shownStage = StageOf(entity);
    }

    /// <summary>Opens another window for confirmation if necessary, and returns whether it did.</summary>
    protected virtual bool TryOpenConfirmation() => false;

    private static (bool CanBeCalledOff, bool IsBeingBuilt) StageOf(ICityEntity entity) =>
        (entity.CanBeCalledOff, entity.IsInConstructionOrUpgrading());

    [Inject]
    private void Listen(CityEntityRemovedSignal removed) => Subscribe(removed, OnCityEntityRemoved);

    private void OnCityEntityRemoved(ICityEntity entity)
    {
        if (entity.Id != CityEntity?.Id)
            return;
        isGone = true;
        Close();
    }
}
