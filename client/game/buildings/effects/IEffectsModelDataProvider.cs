using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>
/// The player's effects and their arithmetic. A target is a building's base name or a spell's id, or null for any; an option
/// narrows it to one product. Amounts, factors and levels are 0 without an effect.
/// </summary>
public interface IEffectsModelDataProvider
{
    IEffect? GetFirstEffect(EffectActionName actionName, string? target = null, int? optionId = null);
    IEffect? GetEffectByOwner(EffectActionName actionName, int cityEntityId);

    /// <summary>A new list.</summary>
    List<IEffect> GetAllEffectsOnTarget(EffectActionName actionName, string? target = null, int? optionId = null);

    float GetFirstEffectAdditionalValue(
        EffectActionName actionName, float originalValue, string? target = null, int? optionId = null);

    float GetEffectTotalAdditionalAmount(
        EffectActionName actionName, float originalValue, string? target = null, int? optionId = null);

    float GetSingleEffectAdditionalAmount(IEffect effect, float originalValue);

    /// <summary>The sum over the effects on the target.</summary>
    int GetEffectLevel(EffectActionName actionName, string? target = null);

    bool HasEffectOnEntity(EffectActionName actionName, int cityEntityId);
    bool HasEffectsOnEntity(int cityEntityId);

    /// <summary>An expiring building that is finished and whose effect does not run any more.</summary>
    bool IsCityEntityExpired(ICityEntity cityEntity);

    /// <summary>By action; none rather than an empty map.</summary>
    IReadOnlyDictionary<string, IEffect>? GetEffectsForEntity(int cityEntityId);

    bool HasEffect(EffectActionName actionName, string? target = null, int? optionId = null);

    /// <summary>Summed over the effects on the target. The base factor scales only those whose own is not positive.</summary>
    float GetEffectFactor(EffectActionName actionName, string? target = null, float baseFactor = 0);

    float GetEffectValueForSpell(IEffectConfig effectConfig, ISpell spell);

    /// <summary>In seconds.</summary>
    int GetEffectDurationForSpell(IEffectConfig effectConfig, ISpell spell);

    /// <summary>True also if the entity has no such effect.</summary>
    bool HasEffectExpired(EffectActionName actionName, ICityEntity cityEntity);

    IEffect? GetExpiringEffect(ICityEntity cityEntity);
    string GetFormattedEffectValue(ISpell spell);
    string GetFormattedEffectDuration(ISpell spell);

    /// <summary>Unchanged without such an effect.</summary>
    int GetReducedTimeByEffect(EffectActionName actionName, int baseTime);

    /// <summary>Whether the spell has a value and a duration to show.</summary>
    bool HasEffectDetails(ISpell spell);

    IReadOnlyList<IEffect> GetEffectsByType(string type);
}
