namespace Tessary.Client.Engine.Ui.Screens;

/// <summary>The size in units that templates are laid out for; every overlay canvas shows at least this much.</summary>
public static class ScreenConstants
{
    public const int REFERENCE_RESOLUTION_WIDTH = 1920;
    public const int REFERENCE_RESOLUTION_HEIGHT = 1080;
}
