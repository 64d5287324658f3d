/*
 * Copies one info row into the texts, the icon and the tooltip, and overwrites what an earlier
 * call left there.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Infos;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>A row with one benefit of a wonder: its name, icon and value.</summary>
public sealed class AncientWonderBenefitRowView : Component
{
    [Wired] private readonly Text headlineText = null!, infoText = null!;
    [Wired] private readonly Image benefitIcon = null!;
    [Wired] private readonly ConfiguredTooltip tooltip = null!;

    public void SetBuildingInfo(IBuildingInfoRow row)
    {
        headlineText.Text = row.GetLabel();
        benefitIcon.Sprite = row.GetResourceIcon();
        // A null or empty value becomes "0", so the row is not left blank.
        infoText.Text = row.GetFormattedValue() is { Length: > 0 } value ? value : "0";
        infoText.Color = row.GetTextColor();
        var config = row.GetInfoRowTooltipConfig();
        tooltip.SetTooltipConfig(config);
        // Without a config the tooltip is switched off.
        tooltip.Enabled = config is not null;
    }
}
