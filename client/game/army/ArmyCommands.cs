using Tessary.Client.Core.Communication;
using Tessary.Client.Game.WorldMap;

namespace Tessary.Client.Game.Army;

/// <summary>Fills a squad for premium currency before the battle in that province.</summary>
public sealed class BuyMissingUnitsCommand : Command<IUnitConfig, OffsetCoordinate, IRequestCallback>;

/// <summary>Fills a squad for premium currency before the battle at that point of the spire.</summary>
public sealed class SpireBuyMissingUnitsCommand : Command<IUnitConfig, int, IRequestCallback>;
