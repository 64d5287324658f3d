using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>
/// Adds an item's knowledge points to a wonder's research. For another player's wonder, pass a <see cref="FakeCityEntity"/>.
/// </summary>
public sealed class UseAwKpSpendingItemCommand : Command<ICityEntity, IKnowledgePointItem>;

// The next two commands take the wonder, the amount, the id of the wonder's owner, and the phase.

public sealed class SpendKpOnAncientWonderCommand : Command<ICityEntityConfig, int, int, IResearchPhase>;

public sealed class SpendRuneShardOnAncientWonderCommand : Command<ICityEntityConfig, int, int, IResearchPhase>;

/// <summary>Spends free knowledge points from the player's fellowship on a wonder.</summary>
public sealed class SpendFspFreeKpOnAncientWonderCommand : Command<ICityEntityConfig, int, IResearchPhase>;

/// <summary>Asks the server for the phases of a player's wonders. The parameter is the player's id.</summary>
public sealed class RequestAncientWonderPhasesCommand : Command<int>;

public sealed class InsertRuneCommand : Command<ICityEntityConfig>;

public sealed class UseBrokenShardsCommand : Command<ICityEntityConfig>;

/// <summary>Makes a rune from broken shards, and pays for the missing ones with diamonds.</summary>
public sealed class PayBrokenShardsCommand : Command<ICityEntityConfig>;

public sealed class SetFavouriteAncientWonderCommand : Command<ICityEntityConfig>;

public sealed class RemoveFavouritedAncientWonderCommand : Command<ICityEntityConfig>;

/// <summary>Asks the server which wonders of other players the player has helped with.</summary>
public sealed class RequestContributionsCommand : Command;
