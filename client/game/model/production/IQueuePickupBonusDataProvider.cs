namespace Tessary.Client.Game.Model.Production;

public interface IQueuePickupBonusDataProvider
{
    /// <summary>How many units a finished order of that building yields, with the player's effects.</summary>
    int CalculateResultingPickup(string baseEntityName, int normalPickup);
}
