namespace Tessary.Client.Engine.Ui.Screens;

public static class ScreenHelpers
{
    /// <summary>The width of the screen divided by its height.</summary>
    public static float GetAspectRatio() => Stage.Current.ScreenSize.X / Math.Max(Stage.Current.ScreenSize.Y, 1);
}
