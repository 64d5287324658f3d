/*
 * Declares the request and response types for the technology tree and the ancient wonders.
 * Requests that act on one technology answer with a single TechnologyVO, and the two start
 * requests answer with a list, so a client can load the list first and then replace entries as
 * answers arrive. Wonder actions that invest or use shards are typed VoidResponse; changed phases
 * have their own response class, which no request names. Technology and phase updates can
 * therefore also come with the answer to an unrelated request.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// CityResearchService: the chapter (section) of the technology tree that the city has reached.
public sealed class ResponseCityResearchServiceUpdateTechnologySection : ServerResponse<int>;

// ResearchService: the technology tree.
public sealed record RequestResearchServiceBuyInstantResearch(string technologyId)
    : ServerRequest<ResponseResearchServiceBuyInstantResearch>;
public sealed class ResponseResearchServiceBuyInstantResearch : ServerResponse<TechnologyVO>;
/// <summary>
/// Has the same parameter and payload type as RequestResearchServiceBuyInstantResearch. Whether the
/// technology is also unlocked depends only on which record is sent.
/// </summary>
public sealed record RequestResearchServiceBuyInstantResearchAndUnlock(string technologyId)
    : ServerRequest<ResponseResearchServiceBuyInstantResearchAndUnlock>;
public sealed class ResponseResearchServiceBuyInstantResearchAndUnlock : ServerResponse<TechnologyVO>;
public sealed record RequestResearchServiceInvest(string technologyId, int amount) : ServerRequest<ResponseResearchServiceInvest>;
public sealed class ResponseResearchServiceInvest : ServerResponse<TechnologyVO>;
/// <summary>
/// The id is called techId here and in RequestResearchServiceUseStrategyPoints, but technologyId in
/// the other technology requests. Named arguments and with expressions have to use the exact name.
/// No amount is passed, unlike in the invest request.
/// </summary>
public sealed record RequestResearchServicePayTechnology(string techId) : ServerRequest<ResponseResearchServicePayTechnology>;
public sealed class ResponseResearchServicePayTechnology : ServerResponse<TechnologyVO>;
public sealed record RequestResearchServiceStart : ServerRequest<ResponseResearchServiceStart>;
public sealed class ResponseResearchServiceStart : ServerResponse<List<TechnologyVO>>;
/// <summary>
/// Has no parameters and the same payload type as RequestResearchServiceStart, yet it is a separate
/// type with its own response class, so a handler for one does not receive the other.
/// </summary>
public sealed record RequestResearchServiceStartup : ServerRequest<ResponseResearchServiceStartup>;
public sealed class ResponseResearchServiceStartup : ServerResponse<List<TechnologyVO>>;
public sealed record RequestResearchServiceUnlockGate(string technologyId) : ServerRequest<ResponseResearchServiceUnlockGate>;
public sealed class ResponseResearchServiceUnlockGate : ServerResponse<TechnologyVO>;
public sealed record RequestResearchServiceUseStrategyPoints(string techId, int amount)
    : ServerRequest<ResponseResearchServiceUseStrategyPoints>;
public sealed class ResponseResearchServiceUseStrategyPoints : ServerResponse<TechnologyVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseResearchServiceUpdateTechnology : ServerResponse<TechnologyVO>;

// AncientWonderService: the ancient wonders of the player and of other players.
public sealed record RequestAncientWonderServiceGetContributions : ServerRequest<ResponseAncientWonderServiceGetContributions>;
public sealed class ResponseAncientWonderServiceGetContributions : ServerResponse<List<AncientWonderContributionVO>>;
public sealed record RequestAncientWonderServiceGetOtherPlayerAncientWonders(int playerId, string singleEntityBaseName = null)
    : ServerRequest<ResponseAncientWonderServiceGetOtherPlayerAncientWonders>;
public sealed class ResponseAncientWonderServiceGetOtherPlayerAncientWonders : ServerResponse<OtherPlayerAncientWondersVO>;
/// <summary>
/// Leaving out entityBaseNames gives null, not an empty list. A list that is passed is held by
/// reference, so changing it before the request is sent changes the request too.
/// </summary>
public sealed record RequestAncientWonderServiceGetPhases(int playerId, List<string> entityBaseNames = null)
    : ServerRequest<ResponseAncientWonderServiceGetPhases>;
public sealed class ResponseAncientWonderServiceGetPhases : ServerResponse<List<AbstractPhaseVO>>;
/// <summary>
/// The parameter is spelled entityBasename here and in the two broken-shard requests, but
/// entityBaseName in the favourite requests. C# is case-sensitive, so the spellings are not
/// interchangeable in named arguments.
/// </summary>
public sealed record RequestAncientWonderServiceInsertRuneShard(string entityBasename) : ServerRequest<VoidResponse>;
/// <summary>
/// Takes no amount, unlike the two knowledge point requests that follow, so a caller cannot choose
/// how much is invested. The owner's id is required even when the wonder is the player's own.
/// </summary>
public sealed record RequestAncientWonderServiceInvestGuildProgressionFreeKp(
    int ancientWonderOwnerId, string ancientWonderBaseName)
    : ServerRequest<VoidResponse>;
public sealed record RequestAncientWonderServiceInvestKnowledgePoints(
    int ancientWonderOwnerId, string ancientWonderBaseName, int requestedAmount)
    : ServerRequest<VoidResponse>;
/// <summary>
/// The amount is optional and counts rune shards, while requestedAmount in
/// RequestAncientWonderServiceInvestKnowledgePoints is required and counts knowledge points. A
/// forgotten argument compiles and sends 0.
/// </summary>
public sealed record RequestAncientWonderServiceInvestKnowledgePointsBasedOnRuneShards(
    int ancientWonderOwnerId, string ancientWonderBaseName, int runeShardRequestedAmount = 0)
    : ServerRequest<VoidResponse>;
public sealed record RequestAncientWonderServicePayBrokenShards(string entityBasename) : ServerRequest<VoidResponse>;
/// <summary>
/// isFavourite defaults to false, so a call with only the wonder's name clears the mark instead of
/// setting it. Pass true to mark a favourite. RequestAncientWonderServiceUpdateFavourite has the
/// same default but also needs a playerId.
/// </summary>
public sealed record RequestAncientWonderServiceSetFavourite(string entityBaseName, bool isFavourite = false)
    : ServerRequest<ResponseAncientWonderServiceSetFavourite>;
public sealed class ResponseAncientWonderServiceSetFavourite : ServerResponse<List<AbstractPhaseVO>>;
public sealed record RequestAncientWonderServiceUpdateFavourite(int playerId, string entityBaseName, bool isFavourite = false)
    : ServerRequest<ResponseAncientWonderServiceUpdateFavourite>;
public sealed class ResponseAncientWonderServiceUpdateFavourite : ServerResponse<List<AbstractPhaseVO>>;
public sealed record RequestAncientWonderServiceUseBrokenShards(string entityBasename) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseAncientWonderServicePhaseUpdated : ServerResponse<List<AbstractPhaseVO>>;
/// <summary>
/// Carries rewards, not phases, so a handler that refreshes wonders should rely on
/// ResponseAncientWonderServicePhaseUpdated instead.
/// </summary>
public sealed class ResponseAncientWonderServiceShowHelpReward : ServerResponse<List<RewardVO>>;
