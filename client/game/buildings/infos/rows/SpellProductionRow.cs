/*
 * Shows the academy's production time per relic, taken from the first product of the
 * configuration. The haste effect shortens the displayed time in FormatValue, while
 * GetInternalValue keeps the plain time. The same effect can also replace the icon.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>Shows how fast the academy makes enchantments.</summary>
public sealed class SpellProductionRow(IEffectsModelDataProvider effects, IEffectSpriteResolver effectSprites) : BuildingInfoRow
{
    private static readonly EffectActionName Haste = EffectActionName.ACADEMY_PRODUCTION_TIME_REDUCTION;

    public override string GetLabel() => this._("INVENTORY_ITEMS|Enchantment creation speed:");

    public override ResourceType? GetResourceType() => ResourceType.Building.TIME;

    /// <summary>
    /// Without the effect or its metadata, the icon falls back to the one of the base row.
    /// </summary>
    public override Sprite? GetResourceIcon() => effects.GetFirstEffect(Haste)?.Config.EffectMetaData is { } metaData
        ? effectSprites.GetSpriteForEffectMetaData(metaData.IconId)
        : base.GetResourceIcon();

    public override Color GetUpgradeTextColor() => GetTextColor();

    /// <summary>
    /// A time of 3600 and a cost of 5 relics give 720. Without a product, or with no relic cost,
    /// the result is 0, which also avoids a division by zero.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        config.Production.Products is [var product, ..]
        && product.GetResourceCosts().GetValueFor(ResourceType.Relics.ALL_RELICS) is > 0 and var relics
            ? product.ProductionTime / relics
            : 0;

    protected override string FormatValue(int value, ICityEntityConfig config) => this._(
        "SPELLS|%s / Relic",
        TimeFormatting.GetStaticTimeDisplay(IsBoosted() ? effects.GetReducedTimeByEffect(Haste, value) : value));

    protected override bool IsBoosted() => effects.HasEffect(Haste);
}
