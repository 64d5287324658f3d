/*
 * Types the messages for the spire's map, battles, diplomacy, ranking, rounds and state. A request
 * record holds the arguments of one server call as positional parameters and names its answer
 * class as the type argument of ServerRequest. That class in turn names the payload type through
 * ServerResponse, so call, answer and payload are tied together at compile time. A request that
 * names VoidResponse has no answer class of its own. Nullable checks are off here, so a null
 * string or list draws no compiler warning.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// SpireService: the spire's map. Each pointId stands for an encounter or a gate on the map.
public sealed record RequestSpireServiceBuyUnits(int pointId, string unitId) : ServerRequest<ResponseSpireServiceBuyUnits>;
/// <summary>
/// The payload is a UnitPremiumCostVO and not a SpireVO, so a caller can't refresh the map from
/// this answer.
/// </summary>
public sealed class ResponseSpireServiceBuyUnits : ServerResponse<UnitPremiumCostVO>;
public sealed record RequestSpireServiceGetData : ServerRequest<ResponseSpireServiceGetData>;
/// <summary>
/// UnlockCrystalByArchive and UpdateMap carry a SpireVO too, so a change to that type reaches all
/// three.
/// </summary>
public sealed class ResponseSpireServiceGetData : ServerResponse<SpireVO>;
public sealed record RequestSpireServiceGetEncounter(int pointId) : ServerRequest<ResponseSpireServiceGetEncounter>;
public sealed class ResponseSpireServiceGetEncounter : ServerResponse<SpireEncounterVO>;
public sealed record RequestSpireServiceGetPointsArchive : ServerRequest<ResponseSpireServiceGetPointsArchive>;
public sealed class ResponseSpireServiceGetPointsArchive : ServerResponse<SeasonalEventPointsArchiveVO>;
public sealed record RequestSpireServiceInstantOpenGate(int pointId) : ServerRequest<ResponseSpireServiceInstantOpenGate>;
/// <summary>
/// Both ways of opening a gate answer with a bare bool. The map's new state has to come from a
/// message that carries a SpireVO, such as ResponseSpireServiceUpdateMap.
/// </summary>
public sealed class ResponseSpireServiceInstantOpenGate : ServerResponse<bool>;
public sealed record RequestSpireServiceOpenChest(int pointId) : ServerRequest<ResponseSpireServiceOpenChest>;
public sealed class ResponseSpireServiceOpenChest : ServerResponse<List<RewardVO>>;
public sealed record RequestSpireServiceOpenGate(int pointId) : ServerRequest<ResponseSpireServiceOpenGate>;
public sealed class ResponseSpireServiceOpenGate : ServerResponse<bool>;
/// <summary>
/// Takes a chestLocationId where RequestSpireServiceOpenChest takes a pointId. Both are plain ints,
/// so the compiler won't notice if one is passed for the other.
/// </summary>
public sealed record RequestSpireServiceOpenMysteryChest(int chestLocationId)
    : ServerRequest<ResponseSpireServiceOpenMysteryChest>;
public sealed class ResponseSpireServiceOpenMysteryChest : ServerResponse<List<RewardVO>>;
/// <summary>
/// The argument is an amount of orbs and not a place on the map, unlike the int of the gate and
/// chest requests.
/// </summary>
public sealed record RequestSpireServiceUnlockCrystalByArchive(int orbsNeededForCrystal)
    : ServerRequest<ResponseSpireServiceUnlockCrystalByArchive>;
public sealed class ResponseSpireServiceUnlockCrystalByArchive : ServerResponse<SpireVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseSpireServiceGetRankingRewards : ServerResponse<List<RewardVO>>;
/// <summary>
/// Has the same payload as ResponseSpireServiceGetData, but no request names it, so the receiver
/// can't count on a pending call to match it with.
/// </summary>
public sealed class ResponseSpireServiceUpdateMap : ServerResponse<SpireVO>;

// SpireBattleService: battles at locations of the spire map, fought in waves.
public sealed record RequestSpireBattleServiceGetBattle(int battleId) : ServerRequest<ResponseSpireBattleServiceGetBattle>;
public sealed class ResponseSpireBattleServiceGetBattle : ServerResponse<SpireBattleStateVO>;
/// <summary>
/// The context may be left out and is then null. The type is separate from
/// RequestStartupServiceGetPlatform, although both have the same shape, because each names its own
/// answer class.
/// </summary>
public sealed record RequestSpireBattleServiceGetPlatform(string context = null)
    : ServerRequest<ResponseSpireBattleServiceGetPlatform>;
public sealed class ResponseSpireBattleServiceGetPlatform : ServerResponse<string>;
public sealed record RequestSpireBattleServiceInitBrowserAsDefault
    : ServerRequest<ResponseSpireBattleServiceInitBrowserAsDefault>;
public sealed class ResponseSpireBattleServiceInitBrowserAsDefault : ServerResponse<bool>;
/// <summary>
/// A battle begins with a pointId and the squads, while later waves are addressed by battleId.
/// Record equality compares the list by reference, so two requests with equal squads in different
/// lists are not equal.
/// </summary>
public sealed record RequestSpireBattleServiceInstantBattle(int pointId, List<UnitSquadVO> unitSquads)
    : ServerRequest<ResponseSpireBattleServiceInstantBattle>;
/// <summary>
/// Instant fights, first or later wave, answer with a result, whereas the Start requests answer
/// with a BattleRealmVO.
/// </summary>
public sealed class ResponseSpireBattleServiceInstantBattle : ServerResponse<InstantSpireBattleResultVO>;
public sealed record RequestSpireBattleServiceInstantNextWave(int battleId)
    : ServerRequest<ResponseSpireBattleServiceInstantNextWave>;
public sealed class ResponseSpireBattleServiceInstantNextWave : ServerResponse<InstantSpireBattleResultVO>;
public sealed record RequestSpireBattleServiceIsMobile : ServerRequest<ResponseSpireBattleServiceIsMobile>;
public sealed class ResponseSpireBattleServiceIsMobile : ServerResponse<bool>;
/// <summary>
/// Has the same parameters as RequestSpireBattleServiceInstantBattle, so the choice of record type
/// alone decides which of the two calls is made.
/// </summary>
public sealed record RequestSpireBattleServiceStartBattle(int pointId, List<UnitSquadVO> unitSquads)
    : ServerRequest<ResponseSpireBattleServiceStartBattle>;
public sealed class ResponseSpireBattleServiceStartBattle : ServerResponse<BattleRealmVO>;
public sealed record RequestSpireBattleServiceStartNextWave(int battleId)
    : ServerRequest<ResponseSpireBattleServiceStartNextWave>;
public sealed class ResponseSpireBattleServiceStartNextWave : ServerResponse<BattleRealmVO>;

// SpireDiplomacyService: encounters in which the player offers goods to spirits, in several turns.
public sealed record RequestSpireDiplomacyServiceBuyExtraTurn(int pointId, int boughtTurn = 0)
    : ServerRequest<ResponseSpireDiplomacyServiceBuyExtraTurn>;
/// <summary>
/// All three diplomacy answers carry a SpireDiplomacyVO, so a caller can treat the reply to a
/// bought turn or a submission like a fresh GetData.
/// </summary>
public sealed class ResponseSpireDiplomacyServiceBuyExtraTurn : ServerResponse<SpireDiplomacyVO>;
public sealed record RequestSpireDiplomacyServiceCancel(int pointId) : ServerRequest<VoidResponse>;
public sealed record RequestSpireDiplomacyServiceGetData(int pointId) : ServerRequest<ResponseSpireDiplomacyServiceGetData>;
public sealed class ResponseSpireDiplomacyServiceGetData : ServerResponse<SpireDiplomacyVO>;
/// <summary>
/// Leaving out the last argument sets the turn number to 0: new
/// RequestSpireDiplomacyServiceSubmit(7, options) has submittedTurnNumber 0, whatever turn the
/// encounter is in. A caller that knows the turn must pass it.
/// </summary>
public sealed record RequestSpireDiplomacyServiceSubmit(
    int pointId, List<SpireDiplomacyChosenOptionVO> chosenOptions, int submittedTurnNumber = 0)
    : ServerRequest<ResponseSpireDiplomacyServiceSubmit>;
public sealed class ResponseSpireDiplomacyServiceSubmit : ServerResponse<SpireDiplomacyVO>;

// SpireRankingService: how far the members of the player's fellowship have come in the spire.
public sealed record RequestSpireRankingServiceGetRanking : ServerRequest<ResponseSpireRankingServiceGetRanking>;
/// <summary>
/// Shares its payload type with ResponseSpireRankingServiceUpdateRanking, so requested and
/// unrequested rankings can be handled by the same code.
/// </summary>
public sealed class ResponseSpireRankingServiceGetRanking : ServerResponse<SpireRankingVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseSpireRankingServiceUpdateRanking : ServerResponse<SpireRankingVO>;

// SpireRoundsService: the past, current and next rounds of the spire.
public sealed record RequestSpireRoundsServiceGetOverview : ServerRequest<ResponseSpireRoundsServiceGetOverview>;
public sealed class ResponseSpireRoundsServiceGetOverview : ServerResponse<List<SpireRoundVO>>;

// SpireStateService: whether the spire is open, and for how long.
public sealed record RequestSpireStateServiceGetState : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseSpireStateServiceUpdateState : ServerResponse<SpireStateVO>;
