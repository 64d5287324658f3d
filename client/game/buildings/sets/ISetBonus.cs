using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetBonus
{
    SetBonusType Type { get; }

    float Factor { get; }

    int RequiredAdjacencyCount { get; }

    Resource CalculateBonus(Resource baseProduction);
}
