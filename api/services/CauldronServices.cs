/*
 * Declares the calls for brewing potions, trading for ingredients and investing points. Brewing,
 * trading and confirming an effect are typed with VoidResponse, so their callers get no typed
 * result and have to take the new state from other responses. The cauldron's own state comes as a
 * CauldronVO, the type that StartupVO also holds.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// CauldronService: the cauldron, where potions are brewed from ingredients.
public sealed record RequestCauldronServiceBrew(List<string> ingredients, int spellFragments = 0, int premiumBoost = 0)
    : ServerRequest<VoidResponse>;
/// <summary>
/// Leaving the id out sends 0, which is indistinguishable from passing 0.
/// </summary>
public sealed record RequestCauldronServiceConfirmGobletEffect(int gobletEffectId = 0) : ServerRequest<VoidResponse>;
/// <summary>
/// Typed with VoidResponse although a response class with a matching name follows, so the
/// CauldronVO has to be picked up as a response of its own and not as this call's result.
/// </summary>
public sealed record RequestCauldronServiceGetData : ServerRequest<VoidResponse>;
public sealed class ResponseCauldronServiceGetData : ServerResponse<CauldronVO>;
public sealed record RequestCauldronServiceGetIngredients : ServerRequest<ResponseCauldronServiceGetIngredients>;
public sealed class ResponseCauldronServiceGetIngredients : ServerResponse<List<IngredientVO>>;
public sealed record RequestCauldronServiceGetPotionEffects : ServerRequest<ResponseCauldronServiceGetPotionEffects>;
public sealed class ResponseCauldronServiceGetPotionEffects : ServerResponse<List<PotionEffectVO>>;
public sealed record RequestCauldronServiceGetResources : ServerRequest<ResponseCauldronServiceGetResources>;
public sealed class ResponseCauldronServiceGetResources : ServerResponse<List<ResourceConverterVO>>;
/// <summary>
/// Answers with the one PotionEffectVO concerned, so replace that entry in the list from
/// RequestCauldronServiceGetPotionEffects.
/// </summary>
public sealed record RequestCauldronServiceInvestWitchPoints(string potionEffectId, int amount)
    : ServerRequest<ResponseCauldronServiceInvestWitchPoints>;
public sealed class ResponseCauldronServiceInvestWitchPoints : ServerResponse<PotionEffectVO>;
/// <summary>
/// The count defaults to 0, so pass it explicitly to trade a certain number.
/// </summary>
public sealed record RequestCauldronServiceTrade(string resourceId, int count = 0) : ServerRequest<VoidResponse>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseCauldronServiceGetLastUsedGobletResult : ServerResponse<LastUsedGobletResultVO>;
