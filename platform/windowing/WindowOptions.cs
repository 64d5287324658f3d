namespace Tessary.Platform.Windowing;

/// <summary>How a <see cref="WindowHost"/> opens.</summary>
public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>
    /// A picture of the stage's content for title and task bar. Windows takes them from the program's own icon.
    /// </summary>
    public string? Icon { get; init; }

    /// <summary>In pixels. Unless given, 1600 by 900 at the desktop's scaling, made smaller if the screen is.</summary>
    public Vector2? Size { get; init; }

    public bool FullScreen { get; init; }

    /// <summary>Whether to draw with OpenGL. Unless said, it is used where a graphics card stands behind it.</summary>
    public bool? UseOpenGl { get; init; }

    /// <summary>The stage's clock, content, log and data folder. Its screen size is the window's.</summary>
    public StageOptions Stage { get; init; } = new();
}
