namespace Tessary.Client.Game.Inventory;

/// <summary>Whether a running countdown is worth a time-reduction item, and the player has one.</summary>
public interface ITimeReductionDataProvider
{
    bool IsTimeReductionUsable(RemainingTime remainingTime);

    bool IsTimeReductionUsable(ICityEntity cityEntity);
}
