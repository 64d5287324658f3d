/*
 * Shows the settlement's production when a requirement factor is attached to the building. The
 * factor takes the place of the level factor in PortalProductionBoostInfoRow and is added to the
 * same total of boost effects. The tooltip receives the factor and the separate boost effects
 * behind that total.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>
/// Replaces <see cref="PortalProductionBoostInfoRow"/> if the production depends on the resource
/// <see cref="ResourceType.PROSPERITY"/>.
/// </summary>
public sealed class PortalRequirementFactorInfoRow(IEffectsModelDataProvider effects, ICitySpriteResolver citySprites)
    : BuildingInfoRow
{
    /// <summary>
    /// Looked up on each access by the building's id, and null when the effect is missing.
    /// </summary>
    private IEffect? Factor => effects.GetEffectByOwner(EffectActionName.PORTAL_REQUIREMENT_FACTOR, CityEntityId);

    public override string GetLabel() => this._("CH21|Settlement Production:");

    public override ResourceType? GetResourceType() => null;

    public override Sprite? GetResourceIcon() => citySprites.GetGoodProductionBoostIcon();

    public override ITooltipConfig? GetInfoRowTooltipConfig() => Factor is { } factor
        ? new TooltipConfig<ProsperityRequirementFactorTooltipParam>(
            new(factor, effects.GetAllEffectsOnTarget(EffectActionName.PORTAL_PRODUCTION_BOOST_INCREASE)),
            DialogConstants.ProsperityRequirementFactorTooltip)
        : null;

    /// <summary>
    /// Holds the difference from the normal amount in whole percents, rounded up. Without the
    /// factor it is 0, and the boosts are not counted either.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => Factor is { } factor
        ? (int)MathF.Ceiling(
            (effects.GetEffectTotalAdditionalAmount(EffectActionName.PORTAL_PRODUCTION_BOOST_INCREASE, 1)
                + factor.Config.SourceFactor)
            .AsRoundedPercentage())
        : 0;

    /// <summary>
    /// Adds the normal amount back: 20 is shown as 120 %, and -30 as 70 %.
    /// </summary>
    protected override string FormatValue(int value, ICityEntityConfig config) => (value + 100).AsPercentageAmount();

    protected override bool IsBoosted() => true;
}
