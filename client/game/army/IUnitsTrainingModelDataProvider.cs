namespace Tessary.Client.Game.Army;

/// <summary>How much one batch of training holds: in units of weight, or for a given type in units.</summary>
public interface IUnitsTrainingModelDataProvider
{
    /// <summary>With effects and armories.</summary>
    int FullTrainingSize { get; }

    int BarracksTrainingSize { get; }
    int BarracksPlusEffectsTrainingSize { get; }
    bool CanTrainTroops { get; }
    int FullTrainingSizeForUnit(IUnitConfig? unitConfig);

    /// <summary>Seconds, in the city's barracks or else in new ones; 0 for a unit that none train.</summary>
    int UnitsTrainingTime(IUnitConfig unitConfig, int sizeToTrain);

    int FullAffordableTrainingSize(IUnitConfig unitConfig);
}
