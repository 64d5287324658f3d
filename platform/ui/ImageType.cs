namespace Tessary.Platform.Ui;

/// <summary>How an image covers its rectangle.</summary>
public enum ImageType
{
    /// <summary>Stretched as a whole.</summary>
    Simple,

    /// <summary>The sprite's border keeps its size and the middle stretches.</summary>
    Sliced,

    /// <summary>Repeated at its own size from the top left.</summary>
    Tiled,

    /// <summary>Stretched, and shown only as far as <see cref="Image.FillAmount"/> says.</summary>
    Filled,
}
