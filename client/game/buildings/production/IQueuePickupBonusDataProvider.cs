namespace Tessary.Client.Game.Buildings.Production;

public interface IQueuePickupBonusDataProvider
{
    /// <summary>How many units a finished order of that building yields, with the player's effects.</summary>
    int CalculateResultingPickup(string baseEntityName, int normalPickup);
}
