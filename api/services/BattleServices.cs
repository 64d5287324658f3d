/*
 * Declares the calls that start, play and end battles, and those that restore units. Starting a
 * battle takes a province by r and q, an encounter number and squads, and yields a BattleRealmVO;
 * later calls refer to the battle by battleId. Requests are records that name their response class
 * as type argument, while some army responses have no request and arrive beside other answers.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// ArmyService: the player's units.
public sealed record RequestArmyServiceBuyMissingUnitsForPremium(string unitId, int r, int q)
    : ServerRequest<ResponseArmyServiceBuyMissingUnitsForPremium>;
/// <summary>
/// Its request takes unitId as a string, together with a province, while
/// RequestArmyServiceReviveUnits takes an int unitId within a battle; the two ids aren't
/// interchangeable.
/// </summary>
public sealed class ResponseArmyServiceBuyMissingUnitsForPremium : ServerResponse<UnitPremiumCostVO>;
public sealed record RequestArmyServiceReviveUnits(int battleId, int wave, int unitId) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseArmyServiceAddUnit : ServerResponse<UnitSquadVO>;
public sealed class ResponseArmyServiceRevivedUnit : ServerResponse<RevivedUnitVO>;

// BattleService: a running battle.
public sealed record RequestBattleServiceGetBattle(int battleId) : ServerRequest<ResponseBattleServiceGetBattle>;
public sealed class ResponseBattleServiceGetBattle : ServerResponse<BattleRealmVO>;
public sealed record RequestBattleServiceRetreat(int battleId) : ServerRequest<ResponseBattleServiceRetreat>;
/// <summary>
/// Retreating answers with the army, but surrendering answers with a BattleStateVO as a submitted
/// step does, so the two ways out need different handling.
/// </summary>
public sealed class ResponseBattleServiceRetreat : ServerResponse<ArmyDetailsVO>;
/// <summary>
/// Both options may be left out: a manual move passes a step, and an automatic battle passes
/// autoBattle: true and can leave step null.
/// </summary>
public sealed record RequestBattleServiceSubmit(int battleId, BattleStepVO step = null, bool autoBattle = false)
    : ServerRequest<ResponseBattleServiceSubmit>;
public sealed class ResponseBattleServiceSubmit : ServerResponse<BattleStateVO>;
public sealed record RequestBattleServiceSurrender(int battleId) : ServerRequest<ResponseBattleServiceSurrender>;
public sealed class ResponseBattleServiceSurrender : ServerResponse<BattleStateVO>;

// BattlefieldService: starting battles in the provinces of the world map.
public sealed record RequestBattlefieldServiceInstantBattle(int r, int q, int encounterNumber, List<UnitSquadVO> unitSquads)
    : ServerRequest<ResponseBattlefieldServiceInstantBattle>;
/// <summary>
/// Takes the same arguments as a normal start but answers with a result instead of a BattleRealmVO,
/// so there is no board to play on.
/// </summary>
public sealed class ResponseBattlefieldServiceInstantBattle : ServerResponse<InstantBattleResultVO>;
public sealed record RequestBattlefieldServiceStart(int r, int q, int encounterNumber, List<UnitSquadVO> unitSquads)
    : ServerRequest<ResponseBattlefieldServiceStart>;
public sealed class ResponseBattlefieldServiceStart : ServerResponse<BattleRealmVO>;
