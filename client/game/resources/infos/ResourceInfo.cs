using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>What a window shows about one resource, item or other thing: its icon, its texts and its tooltip.</summary>
public interface IResourceInfo
{
    Sprite? Sprite { get; }

    /// <summary>The value beside the icon: an amount, a time, a progress.</summary>
    string? InfoText { get; }

    string? Name { get; }

    Color TextColor { get; }

    /// <summary>Whether <see cref="InfoText"/> holds colour mark-up.</summary>
    bool UseRichText { get; }

    /// <summary>The amount as a number; 1 if none was given.</summary>
    int Amount { get; }

    DialogBase? Tooltip { get; }

    object? TooltipPayload { get; }

    /// <summary>A short text on top of the icon, such as an item's bonus.</summary>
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
