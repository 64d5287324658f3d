/*
 * Builds the list of bonuses shown for a building. `CreateBonuses` finds the effects that the
 * building grants, drops expired and substituted ones, and passes the rest to `CreateBonus`. There
 * the effect's metadata names a calculator, which produces a raw number, and a format, which turns
 * that number into a comparable integer and a text. The same two steps run again for the next
 * level if an upgrade is to be shown.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>One effect of a building, ready to be shown.</summary>
public interface IBonus
{
    int EffectConfigId { get; }

    /// <summary>Only for comparing levels. The text to show is <see cref="FormattedValue"/>.</summary>
    float Value { get; }

    string FormattedValue { get; }

    /// <summary>The value at the next level. 0 if the next level is not shown.</summary>
    float NextValue { get; }

    /// <summary>
    /// Null if there is no next level to show, which tells this case apart from a real next value
    /// of 0.
    /// </summary>
    string? FormattedNextValue { get; }
    string Name { get; }
    bool IsBoosted { get; }
    Sprite? Icon { get; }
}

/// <summary>
/// Plain data: the numbers and texts are computed before construction and do not follow later
/// changes in the models.
/// </summary>
public sealed record Bonus(
    int EffectConfigId,
    float Value,
    string FormattedValue,
    float NextValue,
    string? FormattedNextValue,
    string Name,
    bool IsBoosted,
    Sprite? Icon) : IBonus;

public interface IBonusProvider
{
    /// <summary>Returns the building's bonuses. The list is empty for most types of buildings.</summary>
    /// <param name="entity">If given, the expired bonuses of this building are left out.</param>
    List<IBonus> CreateBonuses(ICityEntityConfig config, bool shouldShowUpgrade, ICityEntity? entity);
}

public sealed class BonusProvider(
    IBonusValueCalculationProvider calculators,
    IBonusValueFormattingProvider formatters,
    IEffectConfigModelDataProvider effectConfigs,
    IEffectSpriteResolver sprites,
    IEffectsModelDataProvider effects,
    ICityEntityConfigsModelDataProvider buildings,
    ISubstitutedAwEffectsDataProvider substitutes) : IBonusProvider
{
    /// <summary>
    /// Buildings of other types get an empty list before any effect is looked up, so a new type
    /// with bonuses must be added here.
    /// </summary>
    private static readonly CityEntityType[] TypesWithBonuses =
        [CityEntityType.ANCIENT_WONDER, CityEntityType.EXPIRING, CityEntityType.ACADEMY];

    public List<IBonus> CreateBonuses(ICityEntityConfig config, bool shouldShowUpgrade, ICityEntity? entity)
    {
        if (!TypesWithBonuses.Contains(config.Type))
            return [];

        // Stays null if no upgrade is wanted or no next level is found. The current values are
        // computed either way.
        var next = shouldShowUpgrade ? buildings.GetCityEntityForNextLevel(config) : null;
        // The lookup gives null for a building without effects, hence the empty fallback. `OfType`
        // removes the nulls that `CreateBonus` returns for effects that cannot be shown.
        return
        [
            .. (effectConfigs.GetEffectConfigsByConfigBaseName(config.BaseEntityName) ?? [])
                .Where(effect => !HasExpired(effect, entity)
                    && !substitutes.IsSubstitutedByNewEffect(effect.Id) && !substitutes.IsSubstituteAndDisabled(effect.Id))
                .Select(effect => CreateBonus(effect, config, next))
                .OfType<IBonus>(),
        ];
    }

    /// <summary>
    /// Without an entity nothing counts as expired, so a bare configuration lists its temporary
    /// effects too. The effects model is asked only for an expiring building and an effect with a
    /// duration.
    /// </summary>
    private bool HasExpired(IEffectConfig effect, ICityEntity? entity) =>
        entity?.Type == CityEntityType.EXPIRING && effect.CanExpire && effects.HasEffectExpired(effect.EffectName, entity);

    private Bonus? CreateBonus(IEffectConfig effect, ICityEntityConfig config, ICityEntityConfig? next)
    {
        // An effect needs both an icon id and a name to be shown. Without them it is skipped
        // silently.
        if (effect.EffectMetaData is not { IconId.Length: > 0, Name: { Length: > 0 } name } look)
            return null;

        var (value, text) = Evaluate(config, isUpgrade: false);
        // The default pair is 0 and null, which is how a bonus without a next level is marked.
        var (nextValue, nextText) = next is null ? default((int, string?)) : Evaluate(next, isUpgrade: true);
        var icon = sprites.GetSpriteForEffectMetaData(look.IconId);
        return new Bonus(effect.Id, value, text, nextValue, nextText, name, look.IsBoosted, icon);

        (int, string) Evaluate(ICityEntityConfig building, bool isUpgrade)
        {
            // Stage 0 makes the calculators use the building's level instead of an evolution
            // stage.
            var raw = calculators.Calculate(look.Calculator, effect, building.Level, isUpgrade, stageLevel: 0);
            // Both results come from the same raw number. With the format "percentage", 0.125
            // becomes 1250 for comparing, while the text is made from the unscaled 0.125.
            return (formatters.ParsedValue(look.Format, raw), formatters.Format(look.Format, raw, building, effect));
        }
    }
}
