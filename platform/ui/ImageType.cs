namespace Tessary.Platform.Ui;

/// <summary>How an image covers its rectangle.</summary>
public enum ImageType
{
    /// <summary>The whole sprite is stretched.</summary>
    Simple,

    /// <summary>The sprite's border keeps its size, and the middle part is stretched.</summary>
    Sliced,

    /// <summary>The sprite is repeated at its own size, starting at the top left.</summary>
    Tiled,

    /// <summary>The whole sprite is stretched, but only the part given by <see cref="Image.FillAmount"/> is visible.</summary>
    Filled,
}
