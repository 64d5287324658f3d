namespace Tessary.Client.Engine.Ui.Screens;

public static class BrixScreenSafeArea
{
    /// <summary>Where the UI may lie, in pixels. Nothing covers a part of a desktop window, so that is all of it.</summary>
    public static Rect SafeAreaRect => new(Vector2.Zero, Stage.Current.ScreenSize);
}
