/*
 * Gives the visited city's street placement a type of its own, under which it can be bound.
 */
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitingStreetModel : IStreetPlacementModel;
