/*
 * Shows a building's prestige including the bonus that an effect gives to this very entity. Bonus
 * feeds the value, the tooltip and the boosted state, so all three agree on whether a bonus
 * exists.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class TotalPrestigeInfoRow(IEffectsModelDataProvider effects, IResourceModelDataProvider resources)
    : BuildingInfoRow
{
    /// <summary>
    /// A missing effect counts as 0 and a negative factor is raised to 0, so the bonus can't lower
    /// the prestige.
    /// </summary>
    private float Bonus =>
        Math.Max(effects.GetEffectByOwner(EffectActionName.TOTAL_PRESTIGE_BONUS, CityEntityId)?.Config.SourceFactor ?? 0, 0);

    public override string GetLabel() => this._("Prestige:");

    public override ResourceType? GetResourceType() => ResourceType.PRESTIGE;

    public override ITooltipConfig GetInfoRowTooltipConfig() => RequirementContext(
        ResourceType.PRESTIGE,
        Bonus > 0
            ? (
                this._("GR8|%s Bonus", resources.GetResourceNameForResourceType(ResourceType.PRESTIGE)),
                Bonus.AsSignedPercentageAmount())
            : null);

    /// <summary>
    /// A bonus of 0.25 on 10 prestige gives 12.5, shown as 12, because MathF.Round takes halves to
    /// the even number.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        (int)MathF.Round((Bonus + 1) * config.Provisions.GetResource(ResourceType.PRESTIGE).Value);

    protected override bool IsBoosted() => Bonus > 0;
}
