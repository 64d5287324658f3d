using Tessary.Client.Core.Communication;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class RequestTopPlayerRankingsCommand : Command;

public sealed class RequestTopGuildRankingsCommand : Command;

public sealed class FellowshipAdventureGetCurrentRankingCommand : Command;

public sealed class FellowshipAdventureGetPreviousRankingCommand : Command;

public sealed class GetSpireRankingListCommand : Command;

public sealed class GetPreviousSpireRankingListCommand : Command;

/// <summary>Requests the progress of the player's fellowship members in the spire.</summary>
public sealed class GetSpireRankingCommand : Command;

public sealed class RequestTopTournamentRankingsCommand : Command;

public sealed class GetCurrentRankCommand : Command<RankingType>;

/// <summary>Searches the names in a ranking for the given text.</summary>
public sealed class SearchRankingCommand : Command<RankingType, string, IRequestCallback?>;
