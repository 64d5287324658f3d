/*
 * Declares the typed messages for fellowships, their perks, neighbourly help and tournaments;
 * there is no logic, only shapes. Each request is a positional record whose parameters become
 * init-only properties, and the type argument of its ServerRequest base names the response class
 * that answers it, or VoidResponse when it declares no payload. Each response class has an empty
 * body and only fixes the payload type of ServerResponse. The responses grouped at the end of a
 * service are not named by a request, so code has to recognise them by their class. Nullable
 * checks are off, so passing null for a string or list gives no compiler warning.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// GuildService: the player's own fellowship and other fellowships. In code, a fellowship is called a guild.
public sealed record RequestGuildServiceAcceptApplication(int applicationId)
    : ServerRequest<ResponseGuildServiceAcceptApplication>;
public sealed class ResponseGuildServiceAcceptApplication : ServerResponse<GuildVO>;
public sealed record RequestGuildServiceAcceptInvitation(int invitationId) : ServerRequest<ResponseGuildServiceAcceptInvitation>;
public sealed class ResponseGuildServiceAcceptInvitation : ServerResponse<GuildVO>;
/// <summary>
/// Both values are plain ints, so swapping the player and the role still compiles. Named arguments
/// make the call harder to get wrong. The typed answer is only a bool, so it does not bring back
/// the changed fellowship as a GuildVO.
/// </summary>
public sealed record RequestGuildServiceChangeMemberRole(int changedPlayerId, int role)
    : ServerRequest<ResponseGuildServiceChangeMemberRole>;
public sealed class ResponseGuildServiceChangeMemberRole : ServerResponse<bool>;
/// <summary>
/// Shape and symbol take the same kinds of value, so mixing them up compiles, as does swapping name
/// with description or the two flags. The colours are uint because a value such as 0xFF336699 is
/// above int.MaxValue and would not fit an int. Leaving out memberAcquisitionType sends null.
/// </summary>
public sealed record RequestGuildServiceCreateGuild(
    string name, string description, string shapeId, uint shapeColor, string symbolId, uint symbolColor, bool invitationAllowed,
    bool applicationAllowed, string memberAcquisitionType = null)
    : ServerRequest<ResponseGuildServiceCreateGuild>;
public sealed class ResponseGuildServiceCreateGuild : ServerResponse<GuildVO>;
public sealed record RequestGuildServiceDeclineInvitation(int invitationId)
    : ServerRequest<ResponseGuildServiceDeclineInvitation>;
public sealed class ResponseGuildServiceDeclineInvitation : ServerResponse<bool>;
public sealed record RequestGuildServiceDisbandGuild : ServerRequest<ResponseGuildServiceDisbandGuild>;
public sealed class ResponseGuildServiceDisbandGuild : ServerResponse<bool>;
/// <summary>
/// Despite its name, this takes the id of the invitation and not of the player, whereas
/// RequestGuildServiceInvitePlayer takes a playerId. Both are ints, so the compiler does not notice
/// the wrong one.
/// </summary>
public sealed record RequestGuildServiceDisinvitePlayer(int invitationId) : ServerRequest<ResponseGuildServiceDisinvitePlayer>;
public sealed class ResponseGuildServiceDisinvitePlayer : ServerResponse<bool>;
/// <summary>
/// The parameters match those of RequestGuildServiceCreateGuild, and only the last has a default.
/// There is no way to mark a value as unchanged, so to edit just the description a caller still has
/// to fill in the name, both emblem parts and both flags, normally from the current fellowship. An
/// omitted memberAcquisitionType is null, which looks the same as null passed on purpose.
/// </summary>
public sealed record RequestGuildServiceEditGuild(
    string name, string description, string shapeId, uint shapeColor, string symbolId, uint symbolColor, bool invitationAllowed,
    bool applicationAllowed, string memberAcquisitionType = null)
    : ServerRequest<ResponseGuildServiceEditGuild>;
public sealed class ResponseGuildServiceEditGuild : ServerResponse<GuildVO>;
public sealed record RequestGuildServiceGetGuild(int guildId) : ServerRequest<ResponseGuildServiceGetGuild>;
public sealed class ResponseGuildServiceGetGuild : ServerResponse<GuildVO>;
/// <summary>
/// With no argument the amount is 0, and the record cannot tell that apart from a caller who asked
/// for 0.
/// </summary>
public sealed record RequestGuildServiceGetGuildSuggestions(int amount = 0)
    : ServerRequest<ResponseGuildServiceGetGuildSuggestions>;
public sealed class ResponseGuildServiceGetGuildSuggestions : ServerResponse<List<GuildRankingVO>>;
public sealed record RequestGuildServiceGetMembershipRequests : ServerRequest<ResponseGuildServiceGetMembershipRequests>;
public sealed class ResponseGuildServiceGetMembershipRequests : ServerResponse<List<GuildMembershipRequestVO>>;
public sealed record RequestGuildServiceGetPlayersSuggestions(int amount = 0)
    : ServerRequest<ResponseGuildServiceGetPlayersSuggestions>;
public sealed class ResponseGuildServiceGetPlayersSuggestions : ServerResponse<List<PlayerRankingVO>>;
public sealed record RequestGuildServiceInvitePlayer(int playerId) : ServerRequest<ResponseGuildServiceInvitePlayer>;
public sealed class ResponseGuildServiceInvitePlayer : ServerResponse<GuildInvitationVO>;
public sealed record RequestGuildServiceKickMember(int kickedPlayerId) : ServerRequest<ResponseGuildServiceKickMember>;
public sealed class ResponseGuildServiceKickMember : ServerResponse<bool>;
public sealed record RequestGuildServiceLeaveGuild : ServerRequest<ResponseGuildServiceLeaveGuild>;
public sealed class ResponseGuildServiceLeaveGuild : ServerResponse<bool>;
public sealed record RequestGuildServiceRefreshGuild : ServerRequest<ResponseGuildServiceRefreshGuild>;
public sealed class ResponseGuildServiceRefreshGuild : ServerResponse<GuildVO>;
public sealed record RequestGuildServiceRejectApplication(int applicationId)
    : ServerRequest<ResponseGuildServiceRejectApplication>;
public sealed class ResponseGuildServiceRejectApplication : ServerResponse<bool>;
public sealed record RequestGuildServiceSendApplication(int guildId) : ServerRequest<ResponseGuildServiceSendApplication>;
public sealed class ResponseGuildServiceSendApplication : ServerResponse<GuildApplicationVO>;
/// <summary>
/// Takes the id of an application, while RequestGuildServiceSendApplication takes the id of a
/// fellowship. Keep the two int ids apart when pairing the calls.
/// </summary>
public sealed record RequestGuildServiceWithdrawApplication(int applicationId)
    : ServerRequest<ResponseGuildServiceWithdrawApplication>;
public sealed class ResponseGuildServiceWithdrawApplication : ServerResponse<bool>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseGuildServiceGuild_application_accepted : ServerResponse<GuildVO>;
/// <summary>
/// The four unrequested fellowship responses share the payload type GuildVO, so the payload type
/// does not show whether an application was accepted, the fellowship changed, a member was expelled
/// or a role changed. The response class is what separates these cases, so don't merge them.
/// </summary>
public sealed class ResponseGuildServiceGuild_changed : ServerResponse<GuildVO>;
public sealed class ResponseGuildServiceGuild_expelled : ServerResponse<GuildVO>;
public sealed class ResponseGuildServiceGuild_role_changed : ServerResponse<GuildVO>;

// GuildProgressionService: the perks that a fellowship gets for its experience.
public sealed record RequestGuildProgressionServiceGetOverview : ServerRequest<VoidResponse>;
/// <summary>
/// The request with the matching name is typed VoidResponse, so it does not lead to this class
/// through its type argument. Code that needs the GuildProgressionVO has to handle this class
/// itself and not wait for it as the typed result.
/// </summary>
public sealed class ResponseGuildProgressionServiceGetOverview : ServerResponse<GuildProgressionVO>;
public sealed record RequestGuildProgressionServiceResetPerks : ServerRequest<VoidResponse>;
public sealed record RequestGuildProgressionServiceUpgradePerk(string perkId, int expectedLevel) : ServerRequest<VoidResponse>;

// NeighbourlyHelpService: the player helps in the cities of other players, and gets rewards.
public sealed record RequestNeighbourlyHelpServicePerformHelp(string effectName, int buildingId, int ownerId)
    : ServerRequest<VoidResponse>;
/// <summary>
/// The record keeps a reference to the list it is given and does not copy it. Adding an id to that
/// list afterwards also changes this request, and two requests with equal ids in different lists
/// are not equal as records.
/// </summary>
public sealed record RequestNeighbourlyHelpServicePickup(List<int> entityIds) : ServerRequest<VoidResponse>;
/// <summary>
/// The default is 0 and not null although the type is nullable, so there are two distinct ways to
/// name no particular id: leaving the argument out gives 0, and passing null explicitly gives null.
/// </summary>
public sealed record RequestNeighbourlyHelpServiceUpdateEntityCultureEffect(int? playerId = 0) : ServerRequest<VoidResponse>;

// TournamentService: tournaments of fellowships in the provinces of the world map.
public sealed record RequestTournamentServiceGetPointsArchive : ServerRequest<ResponseTournamentServiceGetPointsArchive>;
public sealed class ResponseTournamentServiceGetPointsArchive : ServerResponse<SeasonalEventPointsArchiveVO>;
public sealed record RequestTournamentServiceGetProvincesOverview : ServerRequest<ResponseTournamentServiceGetProvincesOverview>;
public sealed class ResponseTournamentServiceGetProvincesOverview : ServerResponse<ProvincesOverviewVO>;
public sealed record RequestTournamentServiceGetTournamentOverview
    : ServerRequest<ResponseTournamentServiceGetTournamentOverview>;
public sealed class ResponseTournamentServiceGetTournamentOverview : ServerResponse<TournamentOverviewVO>;
/// <summary>
/// Three ints stand in a row, so a call with premiumCosts in the wrong place compiles. Named
/// arguments guard against that.
/// </summary>
public sealed record RequestTournamentServiceInstantUpgrade(int r, int q, int premiumCosts)
    : ServerRequest<ResponseTournamentServiceInstantUpgrade>;
/// <summary>
/// The elements are typed only as object, so a reader has to test or cast each one before using it;
/// the compiler gives no help if the expected element type changes.
/// </summary>
public sealed class ResponseTournamentServiceInstantUpgrade : ServerResponse<List<object>>;
public sealed record RequestTournamentServiceUnlockChestByArchive(int allPoints)
    : ServerRequest<ResponseTournamentServiceUnlockChestByArchive>;
public sealed class ResponseTournamentServiceUnlockChestByArchive : ServerResponse<TournamentOverviewVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseTournamentServiceGetTournamentReward : ServerResponse<List<RewardVO>>;
public sealed class ResponseTournamentServiceUpdateAllTournamentProvinces : ServerResponse<List<TournamentProvinceVO>>;
/// <summary>
/// The payload is a bare int with no field beside it, so it cannot say which tournament or province
/// the points belong to. A handler has to take that context from elsewhere.
/// </summary>
public sealed class ResponseTournamentServiceUpdateTournamentPoints : ServerResponse<int>;
