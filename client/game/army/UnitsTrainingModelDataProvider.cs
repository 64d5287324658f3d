using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Army;

public sealed class UnitsTrainingModelDataProvider(
    ICityEntityConfigsModelDataProvider configs,
    ICityEntitiesModelDataProvider city,
    IArmoryBonusDataProvider armories,
    IUnitsTrainingModelGetters model,
    IResourceModel resources,
    IProductionQueueDataProvider queues) : IUnitsTrainingModelDataProvider
{
    public int FullTrainingSize => BarracksPlusEffectsTrainingSize + armories.GetArmoryTrainingSizeIncrease();
    public int BarracksTrainingSize => model.BarracksTrainingSize;
    public int BarracksPlusEffectsTrainingSize => BarracksTrainingSize + armories.GetTrainingSizeBoost();
    public bool CanTrainTroops => city.GetEntitiesForType(CityEntityType.BARRACK).Count > 0;

    public int FullTrainingSizeForUnit(IUnitConfig? unitConfig) =>
        unitConfig is { UnitWeight: not 0 } ? FullTrainingSize / unitConfig.UnitWeight : 0;

    public int UnitsTrainingTime(IUnitConfig unitConfig, int sizeToTrain)
    {
        var barracks = city.GetEntityConfigsForType(CityEntityType.BARRACK)
            .Concat(configs.GetCityEntityConfigsByTypeAndLevel(CityEntityType.BARRACK, 1))
            .FirstOrDefault(config => config.Production.Products.Any(Trains));
        return barracks is null ? 0 : queues.GetProductionTimeForUnit(unitConfig, barracks, sizeToTrain);

        bool Trains(IEntityProduct product) => product.RevenueResource?.Type.GetName() == unitConfig.BaseName;
    }

    public int FullAffordableTrainingSize(IUnitConfig unitConfig) => Math.Min(
        FullTrainingSizeForUnit(unitConfig), resources.GetCurrentResources().GetMaximumTimesOfResource(unitConfig.Requirement));
}
