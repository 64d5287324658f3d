namespace Tessary.Client.Engine.Animation;

public sealed class RawImageManagerData
{
    public RawImage Image { get; set; } = null!;

    /// <summary>In widths of the texture a second.</summary>
    public float Speed { get; set; }
}
