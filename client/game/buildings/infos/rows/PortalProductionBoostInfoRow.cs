/*
 * Adds up the production boosts of a settlement and shows them on top of the normal amount. The
 * stored value is just the boost in percent; FormatValue adds the 100.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>Shows how much a settlement produces, where 100 % is the normal amount.</summary>
public sealed class PortalProductionBoostInfoRow(
    IEffectsModelDataProvider effects, IEffectConfigModelDataProvider configs, ICitySpriteResolver citySprites) : BuildingInfoRow
{
    /// <summary>
    /// Gives way when the entity has a requirement factor, and does not ask the base class.
    /// </summary>
    public override bool ShouldBeShown() => !effects.HasEffectOnEntity(EffectActionName.PORTAL_REQUIREMENT_FACTOR, CityEntityId);

    public override string GetLabel() => this._("CH21|Settlement Production:");

    public override ResourceType? GetResourceType() => null;

    public override Sprite? GetResourceIcon() => citySprites.GetGoodProductionBoostIcon();

    protected override int GetInternalValue(ICityEntityConfig config)
    {
        // Joins the total of the active boost effects with the factor that this building's own
        // effect config gives for the level, or 0 without such a config.
        var boost = effects.GetEffectTotalAdditionalAmount(EffectActionName.PORTAL_PRODUCTION_BOOST_INCREASE, 1)
            + (configs.GetEffectConfigByConfigBaseName(config.BaseEntityName, EffectActionName.PORTAL_RESOURCES_BOOST)
                ?.GetFactorByLevel(config.Level) ?? 0);
        // Rounds up, so 34.2 percent becomes 35 and is displayed as 135 %.
        return (int)MathF.Ceiling(boost.AsRoundedPercentage());
    }

    protected override string FormatValue(int value, ICityEntityConfig config) => (value + 100).AsPercentageAmount();

    /// <summary>
    /// A value of 0 is displayed as 100 %, the normal amount, and is not marked.
    /// </summary>
    protected override bool IsBoosted() => CurrentValue >= 1;
}
