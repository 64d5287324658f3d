namespace Tessary.Client.Engine.Ui.Screens;

public static class BrixScreenSafeArea
{
    /// <summary>The area in which the UI can be placed, in pixels. In a desktop window, this is the whole window.</summary>
    public static Rect SafeAreaRect => new(Vector2.Zero, Stage.Current.ScreenSize);
}
