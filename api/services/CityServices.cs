/*
 * Declares the calls for the city: placing and moving buildings, running productions, buying
 * resources, and reading effects, relics and treasures. A request is a record whose type argument
 * fixes the answer. Map calls mostly answer with the entities concerned, which the client can
 * merge into its map, while many production calls name VoidResponse and bring no typed result.
 * Responses without a request arrive beside other answers, so handlers have to react to the type
 * of a response and not just to the call they made. Several share a payload type, so the class
 * tells them apart.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// CityMapService: the buildings on the player's city grid.
public sealed record RequestCityMapServiceCancelUpgrade(int buildingId, int? x = 0, int? y = 0)
    : ServerRequest<ResponseCityMapServiceCancelUpgrade>;
/// <summary>
/// The request's x and y are nullable but default to 0: leaving them out sends 0, and no position
/// at all needs an explicit null.
/// </summary>
public sealed class ResponseCityMapServiceCancelUpgrade : ServerResponse<List<CityMapEntityVO>>;
/// <summary>
/// Identifies a building that already stands by its int id; x and y are the new position.
/// </summary>
public sealed record RequestCityMapServiceMoveBuilding(int cityMapId, int x, int y)
    : ServerRequest<ResponseCityMapServiceMoveBuilding>;
public sealed class ResponseCityMapServiceMoveBuilding : ServerResponse<List<CityMapEntityVO>>;
/// <summary>
/// Moves several buildings in one call, which suits swaps where one building's target is still
/// taken by another. Unlike the single move, it has no typed list of entities in return.
/// </summary>
public sealed record RequestCityMapServiceMoveBuildings(List<MoveBuildingRequestVO> moveBuildingVOs)
    : ServerRequest<VoidResponse>;
/// <summary>
/// Takes a string that names what to build, because the new building has no int id on the map yet;
/// read that from the returned entities.
/// </summary>
public sealed record RequestCityMapServicePlaceBuilding(string cityEntityId, int x, int y)
    : ServerRequest<ResponseCityMapServicePlaceBuilding>;
public sealed class ResponseCityMapServicePlaceBuilding : ServerResponse<List<CityMapEntityVO>>;
/// <summary>
/// Same arguments as the normal placement, so the choice of type alone decides how the building is
/// paid for.
/// </summary>
public sealed record RequestCityMapServicePlaceBuildingForPremium(string cityEntityId, int x, int y)
    : ServerRequest<ResponseCityMapServicePlaceBuildingForPremium>;
public sealed class ResponseCityMapServicePlaceBuildingForPremium : ServerResponse<List<CityMapEntityVO>>;
/// <summary>
/// Sends the price that was displayed along with the id, so pass the number the player saw and not
/// one worked out afresh.
/// </summary>
public sealed record RequestCityMapServiceReduceConstructionTime(int cityMapEntityId, int displayedPremiumCosts)
    : ServerRequest<ResponseCityMapServiceReduceConstructionTime>;
/// <summary>
/// Carries a single entity, unlike most map answers, so wrap it in a list before giving it to code
/// that merges lists.
/// </summary>
public sealed class ResponseCityMapServiceReduceConstructionTime : ServerResponse<CityMapEntityVO>;
public sealed record RequestCityMapServiceRemoveBuilding(int cityMapId) : ServerRequest<ResponseCityMapServiceRemoveBuilding>;
public sealed class ResponseCityMapServiceRemoveBuilding : ServerResponse<List<CityMapEntityVO>>;
public sealed record RequestCityMapServiceReplaceBuildings(List<ConstructionRequestVO> buildData)
    : ServerRequest<ResponseCityMapServiceReplaceBuildings>;
/// <summary>
/// A list of lists, so flatten it to get the entities. Don't mix this class up with
/// ResponseCityMapServiceReplaceBuilding, which differs by one letter and carries a single entity.
/// </summary>
public sealed class ResponseCityMapServiceReplaceBuildings : ServerResponse<List<List<CityMapEntityVO>>>;
/// <summary>
/// Premium is off unless asked for, so a call with three arguments doesn't spend it by accident.
/// </summary>
public sealed record RequestCityMapServiceUnlockArea(int x, int y, string type, bool usePremium = false)
    : ServerRequest<VoidResponse>;
public sealed record RequestCityMapServiceUpdate : ServerRequest<VoidResponse>;
/// <summary>
/// Carries a position as well as the id, so pass the building's intended place too; 0, 0 is a real
/// pair of values and not a sign for unchanged.
/// </summary>
public sealed record RequestCityMapServiceUpgradeBuilding(int cityMapId, int x, int y)
    : ServerRequest<ResponseCityMapServiceUpgradeBuilding>;
public sealed class ResponseCityMapServiceUpgradeBuilding : ServerResponse<List<CityMapEntityVO>>;
public sealed record RequestCityMapServiceUpgradeBuildingForPremium(int cityMapId, int x, int y)
    : ServerRequest<ResponseCityMapServiceUpgradeBuildingForPremium>;
public sealed class ResponseCityMapServiceUpgradeBuildingForPremium : ServerResponse<List<CityMapEntityVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCityMapServiceReplaceBuilding : ServerResponse<CityMapEntityVO>;
/// <summary>
/// Has the same payload type as the answers that bring a few changed entities, so a handler has to
/// go by the class to know that the map is being reset.
/// </summary>
public sealed class ResponseCityMapServiceReset : ServerResponse<List<CityMapEntityVO>>;
public sealed class ResponseCityMapServiceUpdateExpansions : ServerResponse<List<CityEntityExpansionVO>>;

// CityProductionService: production in the city's buildings.
public sealed record RequestCityProductionServiceCancelProduction(int entityId, int slotId) : ServerRequest<VoidResponse>;
/// <summary>
/// Takes just the entity, whereas cancelling needs a slotId as well to pick one production.
/// </summary>
public sealed record RequestCityProductionServiceDiscardProduction(int entityId) : ServerRequest<VoidResponse>;
public sealed record RequestCityProductionServiceGetProductionQueue(string queueId)
    : ServerRequest<ResponseCityProductionServiceGetProductionQueue>;
/// <summary>
/// Its request finds the queue by a string id, not by the int entityId that the other production
/// calls use.
/// </summary>
public sealed class ResponseCityProductionServiceGetProductionQueue : ServerResponse<ProductionQueueVO>;
public sealed record RequestCityProductionServiceInstantFinish(int entityId) : ServerRequest<VoidResponse>;
/// <summary>
/// Has the same three arguments as RequestCityProductionServiceStartProduction, so switching
/// between the two changes just the type.
/// </summary>
public sealed record RequestCityProductionServiceInstantStart(int entityId, int option, int amount) : ServerRequest<VoidResponse>;
public sealed record RequestCityProductionServicePickupProduction(List<int> entityIds) : ServerRequest<VoidResponse>;
/// <summary>
/// Takes the same ids as the plain pickup but has a typed answer, so use this one where the
/// resources for each entity are needed.
/// </summary>
public sealed record RequestCityProductionServicePickupProductionDetails(List<int> entityIds)
    : ServerRequest<ResponseCityProductionServicePickupProductionDetails>;
public sealed class ResponseCityProductionServicePickupProductionDetails : ServerResponse<List<CityEntityResourceVO>>;
public sealed record RequestCityProductionServiceStartProduction(int entityId, int option, int amount)
    : ServerRequest<VoidResponse>;
/// <summary>
/// One option and one amount apply to the whole list: ids 11 and 12 with option 2 and amount 1 ask
/// for the same production in both. Buildings that need different options take separate calls.
/// </summary>
public sealed record RequestCityProductionServiceStartProductions(List<int> buildingIds, int option, int amount)
    : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCityProductionServiceUpdateBoost : ServerResponse<List<ActiveBoostVO>>;

// CityResourcesService: the player's resources, and purchases of knowledge points.
public sealed record RequestCityResourcesServiceBuyInstantAwKp(
    int knowledgePoints, string type, AncientWonderKnowledgePointsDataVO target)
    : ServerRequest<ResponseCityResourcesServiceBuyInstantAwKp>;
/// <summary>
/// The request demands a target, while buying a package has it optional; both answer with the list
/// of packages, the type of StartupVO.knowledgePointPackages.
/// </summary>
public sealed class ResponseCityResourcesServiceBuyInstantAwKp : ServerResponse<List<PackageVO>>;
public sealed record RequestCityResourcesServiceBuyResourcePackage(
    string packageId, string type, AncientWonderKnowledgePointsDataVO target = null)
    : ServerRequest<ResponseCityResourcesServiceBuyResourcePackage>;
public sealed class ResponseCityResourcesServiceBuyResourcePackage : ServerResponse<List<PackageVO>>;
/// <summary>
/// Answers with a whole CityResourceVO and takes no filter, so it can't ask for a single resource.
/// </summary>
public sealed record RequestCityResourcesServiceGetResources : ServerRequest<ResponseCityResourcesServiceGetResources>;
public sealed class ResponseCityResourcesServiceGetResources : ServerResponse<CityResourceVO>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCityResourcesServiceGetCityCulture : ServerResponse<CityCultureVO>;
public sealed class ResponseCityResourcesServiceGetCityPopulation : ServerResponse<CityPopulationVO>;
/// <summary>
/// The payload is a bare int, so 0 is a valid balance and must not be read as no answer.
/// </summary>
public sealed class ResponseCityResourcesServiceGetPremium : ServerResponse<int>;
/// <summary>
/// Carries caps in the same type as the amounts from ResponseCityResourcesServiceGetResources;
/// store it as StartupVO.resources_cap, or the caps would overwrite the amounts.
/// </summary>
public sealed class ResponseCityResourcesServiceUpdateResourceCaps : ServerResponse<CityResourceVO>;

// CityInformationService: the city's culture.
public sealed record RequestCityInformationServiceGetCulture : ServerRequest<ResponseCityInformationServiceGetCulture>;
/// <summary>
/// Has the same payload type as ResponseCityResourcesServiceGetCityCulture, which comes without a
/// request, so both can feed one handler.
/// </summary>
public sealed class ResponseCityInformationServiceGetCulture : ServerResponse<CityCultureVO>;

// EffectsService: effects that help the player, such as a higher production.
public sealed record RequestEffectsServiceRefresh : ServerRequest<VoidResponse>;
/// <summary>
/// Typed with VoidResponse, so the caller's result holds no effects; the list comes in a
/// ResponseEffectsServiceUpdate that has to be handled by its type.
/// </summary>
public sealed record RequestEffectsServiceUpdate : ServerRequest<VoidResponse>;
public sealed class ResponseEffectsServiceUpdate : ServerResponse<List<EffectVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseEffectsServiceGetAllSources : ServerResponse<List<EffectSourceVO>>;
public sealed class ResponseEffectsServiceNh_update_helpers : ServerResponse<List<NeighborlyHelperVO>>;
public sealed class ResponseEffectsServiceUpdateCounters : ServerResponse<List<EffectCounterVO>>;
/// <summary>
/// Shares its payload type with ResponseEffectsServiceGetAllSources, so the class has to decide
/// whether the list is the full set or an update.
/// </summary>
public sealed class ResponseEffectsServiceUpdateSources : ServerResponse<List<EffectSourceVO>>;

// RelicService: relics and the goods they boost.
public sealed class ResponseRelicServiceGetRelicBoostGoodInformation : ServerResponse<List<RelicBoostGoodVO>>;
/// <summary>
/// Holds the type of StartupVO.player_relics, so the list can take the place of the one loaded at
/// startup.
/// </summary>
public sealed class ResponseRelicServiceGetRelicsInformation : ServerResponse<List<RelicVO>>;

// TreasureService: treasures, such as those that appear around the player's city.
public sealed record RequestTreasureServiceApplyOpenTreasureBonuses(int playerId, List<RewardVO> rewards)
    : ServerRequest<ResponseTreasureServiceApplyOpenTreasureBonuses>;
/// <summary>
/// The request passes in a list of rewards and gets a list of the same type back, so show the
/// returned one and not the one that was sent.
/// </summary>
public sealed class ResponseTreasureServiceApplyOpenTreasureBonuses : ServerResponse<List<RewardVO>>;
public sealed record RequestTreasureServiceGetCurrencyEventTreasures
    : ServerRequest<ResponseTreasureServiceGetCurrencyEventTreasures>;
public sealed class ResponseTreasureServiceGetCurrencyEventTreasures : ServerResponse<List<TreasureVO>>;
/// <summary>
/// Names the treasure by its type and not by an id or a position, so two treasures of the same type
/// can't be told apart in this call.
/// </summary>
public sealed record RequestTreasureServiceOpenTreasure(string type) : ServerRequest<ResponseTreasureServiceOpenTreasure>;
public sealed class ResponseTreasureServiceOpenTreasure : ServerResponse<List<RewardVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseTreasureServiceSpawnTreasure : ServerResponse<List<TreasureVO>>;
