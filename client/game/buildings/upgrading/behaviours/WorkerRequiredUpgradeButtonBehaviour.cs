using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

public sealed class WorkerRequiredUpgradeButtonBehaviour(IWorkersDataProvider workers, ICityModelDataProvider city)
    : AbstractUpgradeButtonBehaviour
{
    public override bool IsValid() => workers.GetFreeWorkers() < NextLevelCityEntityConfig.Requirements.Workers;

    public override string GetText() =>
        workers.IsMaxWorkerUpgradeReached() && city.GetWorkerHut() is { } hut ? hut.CityEntityConfig.Name : this._("Add Builder");

    public override bool GetEnabled() => city.GetWorkerHut() is { } hut && !hut.IsInConstructionOrUpgrading();

    public override void OnClick() => OpenDialog.Execute(
        DialogConstants.CityEntityWorkerHut, city.GetWorkerHut()!, DialogConstants.TabWorkerHut,
        closeGroup: DialogCloseGroup.BUILDING_UPGRADE);
}
