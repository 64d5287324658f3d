/*
 * Works out how large a training batch can be and how long it takes. The barracks' size from the
 * model is the base, to which the boost and then the armories' increase are added. Dividing by the
 * unit's weight gives a number of units, which the player's resources can lower further. Nothing
 * is stored here, so each call uses the current state of the models.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Army;

/// <summary>How many units the player can train at once. A heavy unit takes the place of several light ones.</summary>
public interface IUnitsTrainingModelDataProvider
{
    /// <summary>Includes the increases by effects and armories.</summary>
    int FullTrainingSize { get; }

    int BarracksTrainingSize { get; }
    int BarracksPlusEffectsTrainingSize { get; }
    bool CanTrainTroops { get; }
    int FullTrainingSizeForUnit(IUnitConfig? unitConfig);

    /// <summary>The training time in seconds. 0 if no barracks can train the unit.</summary>
    int UnitsTrainingTime(IUnitConfig unitConfig, int sizeToTrain);

    int FullAffordableTrainingSize(IUnitConfig unitConfig);
}

public sealed class UnitsTrainingModelDataProvider(
    ICityEntityConfigsModelDataProvider configs,
    ICityEntitiesModelDataProvider city,
    IArmoryBonusDataProvider armories,
    IUnitsTrainingModelGetters model,
    IResourceModel resources,
    IProductionQueueDataProvider queues) : IUnitsTrainingModelDataProvider
{
    /// <summary>
    /// With 100 from the barracks, a boost of 20 and 30 from armories, the full size is 150.
    /// </summary>
    public int FullTrainingSize => BarracksPlusEffectsTrainingSize + armories.GetArmoryTrainingSizeIncrease();
    public int BarracksTrainingSize => model.BarracksTrainingSize;
    public int BarracksPlusEffectsTrainingSize => BarracksTrainingSize + armories.GetTrainingSizeBoost();
    public bool CanTrainTroops => city.GetEntitiesForType(CityEntityType.BARRACK).Count > 0;

    /// <summary>
    /// The division drops the remainder: a full size of 150 and a weight of 4 give 37 units. A null
    /// unit or a weight of 0 gives 0, which also avoids a division by zero.
    /// </summary>
    public int FullTrainingSizeForUnit(IUnitConfig? unitConfig) =>
        unitConfig is { UnitWeight: not 0 } ? FullTrainingSize / unitConfig.UnitWeight : 0;

    public int UnitsTrainingTime(IUnitConfig unitConfig, int sizeToTrain)
    {
        // The order matters, since the first match wins: a barracks in the city that trains the
        // unit decides the time, and the level 1 configs count only if there is none.
        var barracks = city.GetEntityConfigsForType(CityEntityType.BARRACK)
            .Concat(configs.GetCityEntityConfigsByTypeAndLevel(CityEntityType.BARRACK, 1))
            .FirstOrDefault(config => config.Production.Products.Any(Trains));
        return barracks is null ? 0 : queues.GetProductionTimeForUnit(unitConfig, barracks, sizeToTrain);

        // Compares base names, so the unit's level plays no part.
        bool Trains(IEntityProduct product) => product.RevenueResource?.Type.GetName() == unitConfig.BaseName;
    }

    /// <summary>
    /// The lower limit wins: with room for 37 units and resources for 20, the result is 20.
    /// </summary>
    public int FullAffordableTrainingSize(IUnitConfig unitConfig) => Math.Min(
        FullTrainingSizeForUnit(unitConfig), resources.GetCurrentResources().GetMaximumTimesOfResource(unitConfig.Requirement));
}
