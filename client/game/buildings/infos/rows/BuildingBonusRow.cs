/*
 * Presents a ready-made bonus as an info row, taking the name, icon and formatted texts straight
 * from the bonus object. Only the numeric value and the tooltip depend on the building's config.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Infos.Rows;

public sealed class BuildingBonusRow(IBonus bonus, IEffectConfigTooltipModelDataProvider tooltips) : BuildingInfoRow
{
    public override string GetLabel() => bonus.Name;

    public override ResourceType? GetResourceType() => null;

    public override Sprite? GetResourceIcon() => bonus.Icon;

    public override string GetFormattedValue() => bonus.FormattedValue;

    /// <summary>
    /// A bonus without a next value gives an empty text.
    /// </summary>
    public override string GetFormattedUpgradeValue() => bonus.FormattedNextValue ?? "";

    /// <summary>
    /// Limited to ancient wonders and expiring buildings, and even then null when no tooltip exists
    /// for the bonus's effect.
    /// </summary>
    public override ITooltipConfig? GetInfoRowTooltipConfig() =>
        CurrentLevelEntityConfig.Type is var type && (type == CityEntityType.ANCIENT_WONDER || type == CityEntityType.EXPIRING)
        && tooltips.GetEffectConfigTooltip(bonus.EffectConfigId) is { } tooltip
            ? new TooltipConfig<BuildingBonusRowTooltipParam>(
                new(tooltip, CurrentLevelEntityConfig), DialogConstants.EffectConfigTooltip)
            : null;

    /// <summary>
    /// The cast drops a fraction, so 12.7 counts as 12; the displayed text is unaffected because it
    /// comes from the bonus.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) =>
        (int)(config == CurrentLevelEntityConfig ? bonus.Value : bonus.NextValue);
}
