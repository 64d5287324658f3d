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
