namespace Tessary.Platform.Drawing;

/// <summary>Settings that change the colours of a drawing. Many renderers and UI elements can share one material.</summary>
public sealed class Material
{
    /// <summary>Multiplies the alpha.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>From 0 (unchanged colours) to 1 (grey).</summary>
    public float Desaturate { get; set; }

    /// <summary>Tints the grey of a desaturated picture, to make it warmer or colder.</summary>
    public Color GreyTone { get; set; } = Color.White;

    /// <summary>Multiplies all colours. Above 1, a picture becomes brighter, and its lightest colours turn white.</summary>
    public float Exposure { get; set; } = 1;

    /// <summary>From 0 (unchanged colours) to 1 (white).</summary>
    public float Highlight { get; set; }

    /// <summary>Replaces the colours after all other changes.</summary>
    public ColorMap? Map { get; set; }
}
