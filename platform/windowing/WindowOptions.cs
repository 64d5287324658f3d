namespace Tessary.Platform.Windowing;

/// <summary>The settings with which a <see cref="WindowHost"/> opens its window.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>
    /// The path of the picture for the title bar and the task bar, in the stage's content. Windows shows the program's own icon
    /// instead.
    /// </summary>
    public string? Icon { get; init; }

    /// <summary>
    /// The window's size in pixels. By default, 1600 by 900 multiplied by the desktop's scaling, or less if the screen is
    /// smaller.
    /// </summary>
    public Vector2? Size { get; init; }

    public bool FullScreen { get; init; }

    /// <summary>Whether to draw with OpenGL. If null, OpenGL is used if there is a graphics card.</summary>
    public bool? UseOpenGl { get; init; }

    /// <summary>
    /// The stage's clock, content, log and data folder. <see cref="StageOptions.ScreenSize"/> is ignored, because the stage
    /// always gets the size of the window.
    /// </summary>
    public StageOptions Stage { get; init; } = new();
}
