using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Trade.Sets;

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
