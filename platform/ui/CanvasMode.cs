namespace Tessary.Platform.Ui;

/// <summary>Where a canvas is drawn, unless it lies inside another canvas.</summary>
public enum CanvasMode
{
    /// <summary>
    /// In front of everything that cameras show. The canvas covers the screen, and world positions on it are screen pixels.
    /// </summary>
    Overlay,

    /// <summary>In the world, sorted among the sprites. The canvas's node keeps its own size and scale.</summary>
    World,
}
