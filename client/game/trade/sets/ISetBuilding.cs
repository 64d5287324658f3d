namespace Tessary.Client.Game.Trade.Sets;

public interface ISetBuilding
{
    bool BoostsMultipleProduction { get; }

    /// <summary>The factor that so many neighbours of its set add to its production.</summary>
    float GetCurrentProductionBonus(int currentAdjacentCount);
}
