using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources.Infos;

namespace Tessary.Client.Engine.Ui.Resources;

/// <summary>An icon with its amount.</summary>
public sealed class ResourceSlotView : Component, IResourceRowView
{
    [Wired]
    private readonly Image resourceImage = null!;

    [Wired]
    private readonly Text resourceText = null!;

    /// <summary>Whether the template's colours win over those of an info.</summary>
    [Wired]
    private readonly bool useCustomColor;

    [Wired]
    private readonly Text? spriteText;

    [Wired]
    private readonly BaseTooltipWithParam? tooltip;

    /// <summary>Shown only for an info with a tooltip. Without it the trigger and the shine are left alone.</summary>
    [Wired]
    private readonly Node? tooltipContainer;

    [Wired]
    private readonly Node? shineEffect;

    private Color? templateColor;

    public void SetResourceInfo(IResourceInfo info)
    {
        templateColor ??= resourceText.Color;
        if (!useCustomColor)
            resourceText.Color = info.TextColor == default ? templateColor.Value : info.TextColor;
        (resourceText.RichText, resourceText.Text, resourceImage.Sprite) = (info.UseRichText, info.InfoText, info.Sprite);
        spriteText?.Node.SetActive(!string.IsNullOrEmpty(info.SpriteText));
        spriteText?.Text = info.SpriteText;
        if (!useCustomColor)
            spriteText?.Color = info.SpriteTextColor;
        SetTooltip(info);
    }

    private void SetTooltip(IResourceInfo info)
    {
        tooltipContainer?.SetActive(tooltip is not null && info.Tooltip is not null);
        if (tooltipContainer is null || tooltip is null)
            return;
        (tooltip.Dialog, tooltip.Enabled) = (info.Tooltip, info.Tooltip is not null);
        tooltip.SetParam(info.TooltipPayload);
        shineEffect?.SetActive(info.Tooltip is not null);
    }
}
