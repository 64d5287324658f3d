/*
 * Shows a building's configured culture and, while a help effect runs, the raised amount with the
 * remaining time. The culture boost is kept out of the plain value and appears in the tooltip and
 * the raised amount.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

/// <summary>The culture that the building provides. A neighbour's help doubles it for a while.</summary>
public sealed class CultureInfoRow(IEffectsModelDataProvider effects) : BuildingInfoRow
{
    private IEffect? Help => effects.GetEffectByOwner(EffectActionName.TIME_LIMITED_HELP, CityEntityId);

    /// <summary>
    /// Based on the current value and rounded up, so 14.2 extra culture counts as 15.
    /// </summary>
    private int AdditionalCulture =>
        (int)MathF.Ceiling(effects.GetFirstEffectAdditionalValue(EffectActionName.HIGHER_CULTURE_BOOST, CurrentValue));

    public override string GetLabel() => this._("Culture: ");

    public override ResourceType? GetResourceType() => ResourceType.CULTURE;

    public override bool HasEffect() => Help is not null;

    /// <summary>
    /// Returns 0 when no help is active.
    /// </summary>
    public override int GetEffectTime() => Help?.RemainingTime ?? 0;

    public override ITooltipConfig GetInfoRowTooltipConfig() => RequirementContext(
        ResourceType.CULTURE,
        AdditionalCulture > 0 ? (this._("Additional Culture") + ":", $"+{AdditionalCulture.AsFormattedAmount()}") : null);

    protected override int GetInternalValue(ICityEntityConfig config) =>
        config.Provisions.GetResource(ResourceType.CULTURE).Value;

    /// <summary>
    /// Help doubles the plain value but not the boost: 100 culture with 15 extra gives 215.
    /// </summary>
    protected override int GetEffectValue() => 2 * CurrentValue + AdditionalCulture;
}
