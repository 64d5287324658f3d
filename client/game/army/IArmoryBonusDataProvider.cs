namespace Tessary.Client.Game.Army;

/// <summary>An armory that is not connected gives no bonus.</summary>
public interface IArmoryBonusDataProvider
{
    /// <summary>Connected or not.</summary>
    int GetNumberOfArmories();

    /// <summary>What the effects that grow with the armories' levels add to the training size.</summary>
    int GetTrainingSizeBoost();

    /// <summary>What the armories themselves add to it.</summary>
    int GetArmoryTrainingSizeIncrease();

    int GetCombinedArmoryLevels();
}
