using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Shows the icon and the amount of a resource. The default tooltip shows the resource's name.</summary>
public sealed class ResourceSlotView : Component, IResourceRowView
{
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Text resourceText = null!;

    /// <summary>Whether texts keep the colours of the template, instead of those in the <see cref="IResourceInfo"/>.</summary>
    [Wired] private readonly bool useCustomColor;
    [Wired] private readonly Text? spriteText;
    [Wired] private readonly BaseTooltipWithParam? tooltip;

    /// <summary>This node is active only while there is a tooltip to show.</summary>
    [Wired] private readonly Node? tooltipContainer;
    [Wired] private readonly Node? shineEffect;

    private Color? templateColor;

    public void SetResourceInfo(IResourceInfo info)
    {
        templateColor ??= resourceText.Color;
        if (!useCustomColor)
            resourceText.Color = info.TextColor == default ? templateColor.Value : info.TextColor;
        resourceText.RichText = info.UseRichText;
        resourceText.Text = info.InfoText;
        resourceImage.Sprite = info.Sprite;
        spriteText?.Node.SetActive(!string.IsNullOrEmpty(info.SpriteText));
        spriteText?.Text = info.SpriteText;
        if (!useCustomColor)
            spriteText?.Color = info.SpriteTextColor;
        SetTooltip(info);
    }

    private void SetTooltip(IResourceInfo info)
    {
        // Inside a button there is no tooltip with the name, because it would take the button's clicks.
        var showsName = info is { Tooltip: null, Name.Length: > 0 } && Node.GetInParents<Selectable>() is null;
        var dialog = showsName ? DialogConstants.TextTooltip : info.Tooltip;
        tooltipContainer?.SetActive(tooltip is not null && dialog is not null);
        if (tooltipContainer is null || tooltip is null)
            return;
        tooltip.Dialog = dialog;
        tooltip.Enabled = dialog is not null;
        tooltip.SetParam(showsName ? info.Name : info.TooltipPayload);
        shineEffect?.SetActive(info.Tooltip is not null);
    }
}
