using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>
/// Looks up the player's effects. The parameter <c>target</c> names what an effect acts on, such as a building.
/// </summary>
public interface IEffectsModelDataProvider
{
    IEffect? GetFirstEffect(EffectActionName actionName, string? target = null, int? optionId = null);
    IEffect? GetEffectByOwner(EffectActionName actionName, int cityEntityId);

    /// <summary>Returns a new list, which the caller may change.</summary>
    List<IEffect> GetAllEffectsOnTarget(EffectActionName actionName, string? target = null, int? optionId = null);

    float GetFirstEffectAdditionalValue(
        EffectActionName actionName, float originalValue, string? target = null, int? optionId = null);

    float GetEffectTotalAdditionalAmount(
        EffectActionName actionName, float originalValue, string? target = null, int? optionId = null);

    float GetSingleEffectAdditionalAmount(IEffect effect, float originalValue);

    /// <summary>Adds up the levels of all effects on the target that have the given action.</summary>
    int GetEffectLevel(EffectActionName actionName, string? target = null);

    bool HasEffectOnEntity(EffectActionName actionName, int cityEntityId);
    bool HasEffectsOnEntity(int cityEntityId);

    /// <summary>Whether the entity is an expiring building whose effect has ended. False during its construction.</summary>
    bool IsCityEntityExpired(ICityEntity cityEntity);

    /// <summary>Returns the effects of a building by the names of their actions. Null if there are none.</summary>
    IReadOnlyDictionary<string, IEffect>? GetEffectsForEntity(int cityEntityId);

    bool HasEffect(EffectActionName actionName, string? target = null, int? optionId = null);

    /// <summary>Adds up the factors of all effects on the target that have the given action.</summary>
    /// <param name="baseFactor">
    /// Multiplies negative effects, and effects that depend only on their stage. By default, these effects do not count.
    /// </param>
    float GetEffectFactor(EffectActionName actionName, string? target = null, float baseFactor = 0);

    float GetEffectValueForSpell(IEffectConfig effectConfig, ISpell spell);

    /// <summary>In seconds.</summary>
    int GetEffectDurationForSpell(IEffectConfig effectConfig, ISpell spell);

    /// <summary>Also true if the entity does not have the effect.</summary>
    bool HasEffectExpired(EffectActionName actionName, ICityEntity cityEntity);

    IEffect? GetExpiringEffect(ICityEntity cityEntity);
    string GetFormattedEffectValue(ISpell spell);
    string GetFormattedEffectDuration(ISpell spell);

    /// <summary>Returns the base time, reduced by the effect if the player has it.</summary>
    int GetReducedTimeByEffect(EffectActionName actionName, int baseTime);

    /// <summary>Whether the spell has a value and a duration to show.</summary>
    bool HasEffectDetails(ISpell spell);

    IReadOnlyList<IEffect> GetEffectsByType(string type);
}

public sealed class EffectModelDataProvider(IEffectsModelGetters model, IEffectConfigModelDataProvider configs)
    : IEffectsModelDataProvider
{
    /// <summary>
    /// For these effects, a factor of 1.2 adds 20 %. For all other effects, and for all potions, a factor of 0.2 adds 20 %.
    /// </summary>
    private static readonly EffectActionName[] OneBasedFactorEffects =
    [
        EffectActionName.RESIDENTIAL_POPULATION_BOOST, EffectActionName.WHOLESALER_OFFER_IMPROVEMENT,
        EffectActionName.HIGHER_CULTURE_BOOST, EffectActionName.BUILDING_PRODUCTION_BOOST,
        EffectActionName.ADDITIVE_BUILDING_PRODUCTION_BOOST, EffectActionName.SENTIENT_GOODS_PRODUCTION_BOOST,
        EffectActionName.SPELL_FRAGMENTS_BONUS_EFFECT, EffectActionName.PORTAL_PRODUCTION_BOOST_INCREASE,
    ];

    public IEffect? GetFirstEffect(EffectActionName actionName, string? target = null, int? optionId = null) =>
        GetAllEffectsOnTarget(actionName, target, optionId).FirstOrDefault();

    public IEffect? GetEffectByOwner(EffectActionName actionName, int cityEntityId) =>
        GetEffectsForEntity(cityEntityId)?.GetValueOrDefault(actionName.Name);

    public List<IEffect> GetAllEffectsOnTarget(EffectActionName actionName, string? target = null, int? optionId = null) =>
        model.GetAllEffectsOnTarget(actionName, target, optionId);

    public float GetFirstEffectAdditionalValue(
        EffectActionName actionName, float originalValue, string? target = null, int? optionId = null) =>
        GetFirstEffect(actionName, target, optionId) is { } effect ? GetSingleEffectAdditionalAmount(effect, originalValue) : 0;

    public float GetEffectTotalAdditionalAmount(
        EffectActionName actionName, float originalValue, string? target = null, int? optionId = null) =>
        GetAllEffectsOnTarget(actionName, target, optionId)
            .Aggregate(0f, (sum, effect) => sum + GetSingleEffectAdditionalAmount(effect, originalValue));

    public float GetSingleEffectAdditionalAmount(IEffect effect, float originalValue)
    {
        if (effect.Config.ModifierType == EffectModifierType.VALUE)
            return effect.Value;

        var isOneBased = effect.Type != Effect.CAULDRON
            && OneBasedFactorEffects.Contains(EffectActionName.GetEffectNameForString(effect.Name));
        return (isOneBased ? effect.Factor - 1 : effect.Factor) * originalValue;
    }

    public int GetEffectLevel(EffectActionName actionName, string? target = null) =>
        GetAllEffectsOnTarget(actionName, target).Sum(effect => effect.Level);

    public bool HasEffectOnEntity(EffectActionName actionName, int cityEntityId) =>
        GetEffectByOwner(actionName, cityEntityId) is not null;

    public bool HasEffectsOnEntity(int cityEntityId) => GetEffectsForEntity(cityEntityId) is { Count: > 0 };

    public bool IsCityEntityExpired(ICityEntity cityEntity) =>
        cityEntity.Type == CityEntityType.EXPIRING
        && !cityEntity.IsInConstructionOrUpgrading()
        && GetExpiringEffect(cityEntity) is not { RemainingTime: > 0 };

    public IReadOnlyDictionary<string, IEffect>? GetEffectsForEntity(int cityEntityId) => model.GetEffectsByOwner(cityEntityId);

    public bool HasEffect(EffectActionName actionName, string? target = null, int? optionId = null) =>
        GetFirstEffect(actionName, target, optionId) is not null;

    public float GetEffectFactor(EffectActionName actionName, string? target = null, float baseFactor = 0) =>
        GetAllEffectsOnTarget(actionName, target).Aggregate(
            0f, (sum, effect) => sum + (effect.Factor > 0 ? effect.Factor : effect.FactorByLevelAndStage * baseFactor));

    public float GetEffectValueForSpell(IEffectConfig effectConfig, ISpell spell)
    {
        var power = effectConfig.GetFactorByLevel(1);
        return power + GetEffectFactor(EffectActionName.INCREASE_SPELL_POWER_BOOST, spell.Id, power);
    }

    public int GetEffectDurationForSpell(IEffectConfig effectConfig, ISpell spell) =>
        effectConfig.Duration + (int)GetEffectFactor(EffectActionName.INCREASE_SPELL_DURATION_BOOST, spell.Id);

    public bool HasEffectExpired(EffectActionName actionName, ICityEntity cityEntity) =>
        GetEffectByOwner(actionName, cityEntity.Id) is not { RemainingTime: > 0 };

    public IEffect? GetExpiringEffect(ICityEntity cityEntity) =>
        configs.GetEffectConfigsByConfigBaseName(cityEntity.CityEntityConfig.BaseEntityName) is [var granted, ..]
        && GetEffectByOwner(granted.EffectName, cityEntity.Id) is { IsPermanent: false } effect
            ? effect
            : null;

    public string GetFormattedEffectValue(ISpell spell)
    {
        if (configs.GetEffectConfigById(spell.EffectConfigId) is not { } config)
            return "";

        var value = GetEffectValueForSpell(config, spell);
        return config.EffectName == EffectActionName.KNOWLEDGE_BOOST_EFFECT
            ? value.AsSignedAmount()
            : value.AsSignedPercentageAmount();
    }

    public string GetFormattedEffectDuration(ISpell spell) => configs.GetEffectConfigById(spell.EffectConfigId) is { } config
        ? TimeFormatting.GetStaticTimeDisplay(GetEffectDurationForSpell(config, spell))
        : "";

    public int GetReducedTimeByEffect(EffectActionName actionName, int baseTime) =>
        baseTime - (int)(baseTime / 100f * Math.Abs((GetFirstEffect(actionName)?.Factor ?? 0) * 100));

    public bool HasEffectDetails(ISpell spell) =>
        !configs.IsProxyEffectConfig(spell.EffectConfigId) && spell.SpellResourceType != ResourceType.TELEPORT_SPELL;

    public IReadOnlyList<IEffect> GetEffectsByType(string type) => model.GetAllEffectsOfType(type);
}
