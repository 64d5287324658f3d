namespace Tessary.Client.Core.Libraries.WebView;

/// <summary>A web page and its place on the screen. Rectangles are in pixels, with y counted from the top.</summary>
public sealed record PageVO(string Url, Rect WebviewRect, bool Visible)
{
    /// <summary>Null for a page without a close button.</summary>
    public Rect? ButtonRect { get; init; }

    public string? ButtonText { get; init; }

    public Color? ButtonBgColor { get; init; }

    public Color? ButtonTextColor { get; init; }
}
