using Tessary.Client.Core.Communication;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Army;

/// <summary>Buys the units that a squad lacks. Takes the type of unit and the province of the battle.</summary>
public sealed class BuyMissingUnitsCommand : Command<IUnitConfig, OffsetCoordinate, IRequestCallback>;

/// <summary>Buys the units that a squad lacks. Takes the type of unit and the number of the encounter in the spire.</summary>
public sealed class SpireBuyMissingUnitsCommand : Command<IUnitConfig, int, IRequestCallback>;
