namespace Tessary.Platform.Scenes;

/// <summary>What a host gives its stage.</summary>
public sealed record StageOptions
{
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The files that ship with the program.</summary>
    public IContentSource Content { get; init; } = FolderSource.Shipped;

    public ILogOutput Log { get; init; } = new ConsoleLogOutput();

    /// <summary>
    /// The folder for everything the program keeps between runs; it need not exist yet. Unless given it is a new one among the
    /// temporary files, so that no test meets the player's own.
    /// </summary>
    public string DataFolder { get; init; } = Path.Combine(Path.GetTempPath(), $"tessary-{Guid.NewGuid():N}");

    /// <summary>
    /// Decode pictures on workers as they load, so that none is waited for when it is drawn; otherwise at their first draw.
    /// </summary>
    public bool DecodesAhead { get; init; } = true;

    /// <summary>In pixels.</summary>
    public Vector2 ScreenSize { get; init; } = new(1920, 1080);
}
