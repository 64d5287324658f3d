/*
 * Types the messages for gold mines, the world map, scouting and encounters won by trading. A
 * province is addressed by the pair r and q, in that order, and areas by string ids. Several
 * answers share a payload type, so a map area or an encounter result can be handled in the same
 * way whichever call brought it.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// GoldMineService: collecting the coins of gold mines on the world map.
public sealed record RequestGoldMineServiceMine(int r, int q) : ServerRequest<ResponseGoldMineServiceMine>;
/// <summary>
/// Carries the mined province itself, so the caller need not fetch its area to show the change.
/// </summary>
public sealed class ResponseGoldMineServiceMine : ServerResponse<GoldMineProvinceVO>;

// WorldMapService: the world map and its provinces.
public sealed record RequestWorldMapServiceFetchAreas(List<string> areaIds) : ServerRequest<ResponseWorldMapServiceFetchAreas>;
/// <summary>
/// List&lt;WorldMapAreaVO&gt; is also the payload of UpdateMapArea, FinishScouting and
/// InstantFinish, so all four can feed the same map update.
/// </summary>
public sealed class ResponseWorldMapServiceFetchAreas : ServerResponse<List<WorldMapAreaVO>>;
public sealed record RequestWorldMapServiceFetchInitialWorldMapData
    : ServerRequest<ResponseWorldMapServiceFetchInitialWorldMapData>;
public sealed class ResponseWorldMapServiceFetchInitialWorldMapData : ServerResponse<WorldMapStartUpVO>;
public sealed record RequestWorldMapServiceGetDiscoveredPlayerProvinces
    : ServerRequest<ResponseWorldMapServiceGetDiscoveredPlayerProvinces>;
public sealed class ResponseWorldMapServiceGetDiscoveredPlayerProvinces : ServerResponse<List<PlayerProvinceVO>>;
public sealed record RequestWorldMapServiceGetIncompleteProvinces : ServerRequest<ResponseWorldMapServiceGetIncompleteProvinces>;
public sealed class ResponseWorldMapServiceGetIncompleteProvinces : ServerResponse<List<GoodProvinceVO>>;
/// <summary>
/// Both coordinates are ints, so r and q passed in the wrong order compile and name another
/// province, unless the two are equal.
/// </summary>
public sealed record RequestWorldMapServiceGetProvinceInformation(int r, int q)
    : ServerRequest<ResponseWorldMapServiceGetProvinceInformation>;
public sealed class ResponseWorldMapServiceGetProvinceInformation : ServerResponse<ProvinceEncountersVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseWorldMapServiceUpdateMapArea : ServerResponse<List<WorldMapAreaVO>>;
/// <summary>
/// Carries a single province, whereas ResponseWorldMapServiceUpdateMapArea carries a list of areas.
/// A receiver needs separate handling for the two.
/// </summary>
public sealed class ResponseWorldMapServiceUpdateProvince : ServerResponse<AbstractProvinceVO>;
public sealed class ResponseWorldMapServiceUpdateTournamentTime : ServerResponse<TournamentProvinceUpdateVO>;

// WorldMapScoutService: scouting provinces.
public sealed record RequestWorldMapScoutServiceFindProvincesToScout
    : ServerRequest<ResponseWorldMapScoutServiceFindProvincesToScout>;
public sealed class ResponseWorldMapScoutServiceFindProvincesToScout : ServerResponse<List<ScoutProvinceVO>>;
public sealed record RequestWorldMapScoutServiceFinishScouting(int r, int q)
    : ServerRequest<ResponseWorldMapScoutServiceFinishScouting>;
public sealed class ResponseWorldMapScoutServiceFinishScouting : ServerResponse<List<WorldMapAreaVO>>;
/// <summary>
/// Unlike RequestWorldMapScoutServiceFinishScouting, this also states the premium costs, so the
/// caller must know the price before it builds the request. It is the third int in a row, after the
/// coordinates.
/// </summary>
public sealed record RequestWorldMapScoutServiceInstantFinish(int r, int q, int premiumCosts)
    : ServerRequest<ResponseWorldMapScoutServiceInstantFinish>;
public sealed class ResponseWorldMapScoutServiceInstantFinish : ServerResponse<List<WorldMapAreaVO>>;
public sealed record RequestWorldMapScoutServiceStartScouting(int r, int q)
    : ServerRequest<ResponseWorldMapScoutServiceStartScouting>;
/// <summary>
/// Starting a scout answers with a StartScoutVO, while ResponseWorldMapScoutServiceUpdateScout
/// carries a ScoutVO, so the two can't share a handler without a conversion.
/// </summary>
public sealed class ResponseWorldMapScoutServiceStartScouting : ServerResponse<StartScoutVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseWorldMapScoutServiceRemoveScout : ServerResponse<List<object>>;
public sealed class ResponseWorldMapScoutServiceUpdateScout : ServerResponse<ScoutVO>;

// UnlockEncounterService: winning a province encounter by trading goods instead of fighting.
public sealed record RequestUnlockEncounterServiceUnlockEncounterByTrading(int r, int q, int encounterIndex)
    : ServerRequest<ResponseUnlockEncounterServiceUnlockEncounterByTrading>;
/// <summary>
/// Both ways of trading answer with an UnlockEncounterResultVO, so the result is read alike whether
/// premium was used or not.
/// </summary>
public sealed class ResponseUnlockEncounterServiceUnlockEncounterByTrading : ServerResponse<UnlockEncounterResultVO>;
/// <summary>
/// Has the same three parameters as the request without premium. Only the record type tells them
/// apart, so picking the wrong one compiles and changes how the encounter is paid for.
/// </summary>
public sealed record RequestUnlockEncounterServiceUnlockEncounterByTradingUsingPremium(int r, int q, int encounterIndex)
    : ServerRequest<ResponseUnlockEncounterServiceUnlockEncounterByTradingUsingPremium>;
public sealed class ResponseUnlockEncounterServiceUnlockEncounterByTradingUsingPremium : ServerResponse<UnlockEncounterResultVO>;
