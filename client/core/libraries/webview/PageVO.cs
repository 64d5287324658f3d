namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>A page and where it is to be shown. Rectangles are screen pixels, counted from the top left.</summary>
public sealed record PageVO(string Url, Rect WebviewRect, bool Visible)
{
    /// <summary>None for a page without a close button.</summary>
    public Rect? ButtonRect { get; init; }

    public string? ButtonText { get; init; }

    public Color? ButtonBgColor { get; init; }

    public Color? ButtonTextColor { get; init; }
}
