using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetBuilding
{
    string BaseName { get; }

    bool BoostsMultipleProduction { get; }

    /// <summary>One for each bonus, reached or not.</summary>
    IReadOnlyList<Resource> GetBonusesByBaseProduction(Resource baseProduction);

    IReadOnlyList<ISetBonus> GetBonuses();

    /// <summary>The factor that so many neighbours of its set add to its production.</summary>
    float GetCurrentProductionBonus(int currentAdjacentCount);
}
