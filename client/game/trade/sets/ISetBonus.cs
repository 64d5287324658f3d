/*
 * Describes one bonus of a set and calculates its yield from a base production.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Trade.Sets;

public interface ISetBonus
{
    SetBonusType Type { get; }

    float Factor { get; }

    int RequiredAdjacencyCount { get; }

    Resource CalculateBonus(Resource baseProduction);
}
