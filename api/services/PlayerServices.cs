/*
 * Declares the request and response types for visiting and finding other players, editing the
 * player's profile, and reading rankings. The rankings can be read by page, by a range from min to
 * max, or around an identifying id, and these requests share the payload RankingListVO, so one
 * display routine can serve them. Single ranks and overviews use other payload types. Unlocked
 * avatars, player updates and a new rank come in responses that no request names as its result.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// OtherPlayerService: other players' cities and names.
public sealed record RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(int playerId)
    : ServerRequest<ResponseOtherPlayerServiceGetNeighbourlyHelpBuildings>;
public sealed class ResponseOtherPlayerServiceGetNeighbourlyHelpBuildings : ServerResponse<PlayerNeighbourlyHelpVO>;
public sealed record RequestOtherPlayerServiceSearchPlayerByName(string requestedName)
    : ServerRequest<ResponseOtherPlayerServiceSearchPlayerByName>;
public sealed class ResponseOtherPlayerServiceSearchPlayerByName : ServerResponse<PlayerNameSearchVO>;
public sealed record RequestOtherPlayerServiceVisitPlayer(int visitedPlayerId)
    : ServerRequest<ResponseOtherPlayerServiceVisitPlayer>;
public sealed class ResponseOtherPlayerServiceVisitPlayer : ServerResponse<OtherPlayerCityVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseOtherPlayerServiceUpdatePlayer : ServerResponse<List<OtherPlayerVO>>;

// PlayerProfileService: the player's city name, portrait and e-mail consent.
public sealed record RequestPlayerProfileServiceSetCityName(string name) : ServerRequest<ResponsePlayerProfileServiceSetCityName>;
public sealed class ResponsePlayerProfileServiceSetCityName : ServerResponse<bool>;
public sealed record RequestPlayerProfileServiceSetEmailOptIn(bool optIn)
    : ServerRequest<ResponsePlayerProfileServiceSetEmailOptIn>;
/// <summary>
/// Success is reported as a SuccessVO, while ResponsePlayerProfileServiceSetCityName uses a plain
/// bool, so the two results cannot be checked in the same way.
/// </summary>
public sealed class ResponsePlayerProfileServiceSetEmailOptIn : ServerResponse<SuccessVO>;
public sealed record RequestPlayerProfileServiceSetPortraitId(string portraitId) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponsePlayerProfileServiceGetAllUnlockedAvatars : ServerResponse<List<string>>;
/// <summary>
/// Has the same List&lt;string&gt; payload as ResponsePlayerProfileServiceGetAllUnlockedAvatars.
/// Only the class tells a handler which of the two lists it has received, so the type must be
/// checked before a stored list is replaced or extended.
/// </summary>
public sealed class ResponsePlayerProfileServiceGetUnlockedAvatars : ServerResponse<List<string>>;

// RankingService: rankings of players and fellowships.
public sealed record RequestRankingServiceAccessRanking(string type, int entriesPerPage, int identifyingId)
    : ServerRequest<ResponseRankingServiceAccessRanking>;
public sealed class ResponseRankingServiceAccessRanking : ServerResponse<RankingListVO>;
/// <summary>
/// Takes no ranking type because the guild ranking is fixed by the record itself, as the player
/// ranking is in RequestRankingServiceGetPlayerRange. RequestRankingServiceGetRankingRange takes
/// the same min and max with the type as a parameter.
/// </summary>
public sealed record RequestRankingServiceGetGuildRange(int min, int max) : ServerRequest<ResponseRankingServiceGetGuildRange>;
public sealed class ResponseRankingServiceGetGuildRange : ServerResponse<RankingListVO>;
public sealed record RequestRankingServiceGetPlayerRange(int min, int max) : ServerRequest<ResponseRankingServiceGetPlayerRange>;
public sealed class ResponseRankingServiceGetPlayerRange : ServerResponse<RankingListVO>;
/// <summary>
/// Typed VoidResponse, so unlike the other ranking requests it hands no ranking back as its direct
/// result.
/// </summary>
public sealed record RequestRankingServiceGetPlayerRanking : ServerRequest<VoidResponse>;
/// <summary>
/// The second value is the page number, whereas in RequestRankingServiceAccessRanking it is the
/// number of entries per page. With the numbers 3 and 20, this record asks for page 3 with 20
/// entries, but the other reads them as 3 entries per page and the identifying id 20. The filter
/// has no default, so a caller without one has to pass a value explicitly.
/// </summary>
public sealed record RequestRankingServiceGetRanking(string type, int pageNumber, int entriesPerPage, string filter)
    : ServerRequest<ResponseRankingServiceGetRanking>;
public sealed class ResponseRankingServiceGetRanking : ServerResponse<RankingListVO>;
public sealed record RequestRankingServiceGetRankingByType(string type) : ServerRequest<ResponseRankingServiceGetRankingByType>;
public sealed class ResponseRankingServiceGetRankingByType : ServerResponse<CurrentRankVO>;
/// <summary>
/// Takes the same first four values as RequestRankingServiceGetRanking and adds an optional
/// filterType, which is null when left out.
/// </summary>
public sealed record RequestRankingServiceGetRankingList(
    string type, int pageNumber, int entriesPerPage, string filter, string filterType = null)
    : ServerRequest<ResponseRankingServiceGetRankingList>;
public sealed class ResponseRankingServiceGetRankingList : ServerResponse<RankingListVO>;
public sealed record RequestRankingServiceGetRankingOverview(int playerId)
    : ServerRequest<ResponseRankingServiceGetRankingOverview>;
public sealed class ResponseRankingServiceGetRankingOverview : ServerResponse<List<RankingOverviewVO>>;
public sealed record RequestRankingServiceGetRankingRange(string type, int min, int max)
    : ServerRequest<ResponseRankingServiceGetRankingRange>;
public sealed class ResponseRankingServiceGetRankingRange : ServerResponse<RankingListVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseRankingServiceNewRank : ServerResponse<RankingVO>;
