namespace Tessary.Client.Engine.Animation;

public sealed class RawImageManagerData
{
    public RawImage Image { get; set; } = null!;

    /// <summary>In widths of the texture a second.</summary>
    public float Speed { get; set; }
}

public sealed class RawImageManager : AbstractManager<RawImageManagerData>
{
    /// <summary>Scrolls each image by one frame's worth.</summary>
    public void MoveLayers(string setName)
    {
        foreach (var layer in EntriesOf(setName))
            layer.Image.UvRect = layer.Image.UvRect with { X = layer.Image.UvRect.X + layer.Speed * Time.Delta };
    }
}
