namespace Tessary.Platform.Ui;

/// <summary>Where a topmost canvas lives.</summary>
public enum CanvasMode
{
    /// <summary>Over all cameras. It covers the screen, and world positions below it are screen pixels.</summary>
    Overlay,

    /// <summary>In the world, sorted among the sprites; its node keeps its own size and scale.</summary>
    World,
}
