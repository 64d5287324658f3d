namespace Tessary.Platform.Scenes;

/// <summary>The settings with which a host creates a stage.</summary>
public sealed record StageOptions
{
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The files that ship with the program.</summary>
    public IContentSource Content { get; init; } = FolderSource.Shipped;

    public ILogOutput Log { get; init; } = new ConsoleLogOutput();

    /// <summary>
    /// The folder for everything that the program keeps between runs. It need not exist yet. By default, this is a new temporary
    /// folder, so that tests never touch a player's saved data.
    /// </summary>
    public string DataFolder { get; init; } = Path.Combine(Path.GetTempPath(), $"tessary-{Guid.NewGuid():N}");

    /// <summary>
    /// Whether to decode pictures on worker threads as soon as they are loaded, so that drawing need not wait for them.
    /// Otherwise, each picture is decoded when it is first drawn.
    /// </summary>
    public bool DecodesAhead { get; init; } = true;

    /// <summary>The size of the screen in pixels.</summary>
    public Vector2 ScreenSize { get; init; } = new(1920, 1080);
}
