using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>One row or tile of something owned, paid, needed or received, ready to be drawn.</summary>
public interface IResourceInfo
{
    Sprite? Sprite { get; }

    /// <summary>The value beside the icon: an amount, a time, a progress.</summary>
    string? InfoText { get; }

    string? Name { get; }

    Color TextColor { get; }

    /// <summary>Whether <see cref="InfoText"/> holds colour mark-up.</summary>
    bool UseRichText { get; }

    /// <summary>1 where the row stands for one thing.</summary>
    int Amount { get; }

    DialogBase? Tooltip { get; }

    object? TooltipPayload { get; }

    /// <summary>Drawn over the icon.</summary>
    string? SpriteText { get; }

    Color SpriteTextColor { get; }
}

public class ResourceInfo(Sprite? sprite, string? name, string? text, Color color, bool useRichText = false, int amount = 1)
    : IResourceInfo
{
    public Sprite? Sprite => sprite;

    public string? SpriteText { get; set; }

    public Color SpriteTextColor { get; set; }

    public string? InfoText => text;

    public string? Name => name;

    public Color TextColor => color;

    public bool UseRichText => useRichText;

    public int Amount => amount;

    public DialogBase? Tooltip { get; set; }

    public object? TooltipPayload { get; set; }

    public void SetTooltip(DialogBase? tooltip)
    {
        Tooltip = tooltip;
        TooltipPayload = null;
    }

    public void SetTooltip<T>(Dialog<T> tooltip, T parameter)
    {
        Tooltip = tooltip;
        TooltipPayload = parameter;
    }

    public void SetSpriteText(string? spriteText, Color spriteTextColor)
    {
        SpriteText = spriteText;
        SpriteTextColor = spriteTextColor;
    }
}
