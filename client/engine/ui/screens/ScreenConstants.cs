namespace Tessary.Client.Engine.Ui.Screens;

/// <summary>The screen size for which the templates are designed, in canvas units.</summary>
public static class ScreenConstants
{
    public const int REFERENCE_RESOLUTION_WIDTH = 1920;
    public const int REFERENCE_RESOLUTION_HEIGHT = 1080;
}
