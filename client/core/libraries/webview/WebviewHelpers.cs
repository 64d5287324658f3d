namespace Tessary.Client.Core.Libraries.WebView;

public static class WebviewHelpers
{
    /// <summary>Returns the rectangle of a UI node on the screen, with y counted from the top.</summary>
    public static Rect GetRectTransformRect(Node node)
    {
        var rect = node.WorldRect;
        return rect with { Y = node.Stage.ScreenSize.Y - rect.YMax };
    }
}
