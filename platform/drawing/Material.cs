namespace Tessary.Platform.Drawing;

/// <summary>A change of colours. Any number of renderers and graphics may share one; all follow when it changes.</summary>
public sealed class Material
{
    public string Name { get; set; } = "";

    /// <summary>Multiplies the alpha.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>From 0, the own colours, to 1, grey.</summary>
    public float Desaturate { get; set; }

    /// <summary>What white becomes when it is greyed: for a warm or a cold grey.</summary>
    public Color GreyTone { get; set; } = Color.White;

    /// <summary>Multiplies all colours. Above 1, a picture becomes brighter, and its lightest colours turn white.</summary>
    public float Exposure { get; set; } = 1;

    /// <summary>From 0, the own colours, to 1, white.</summary>
    public float Highlight { get; set; }

    /// <summary>Changes the colours after all else.</summary>
    public ColorMap? Map { get; set; }

    /// <summary>A copy to change without touching the other users of this one.</summary>
    public Material Clone() => (Material)MemberwiseClone();
}
