namespace Tessary.Client.Engine.Animation;

public sealed class RawImageManagerData
{
    public RawImage Image { get; set; } = null!;

    /// <summary>The scroll speed in texture widths per second.</summary>
    public float Speed { get; set; }
}

public sealed class RawImageManager : AbstractManager<RawImageManagerData>
{
    /// <summary>Scrolls each image of the set by the distance for one frame.</summary>
    public void MoveLayers(string setName)
    {
        foreach (var layer in EntriesOf(setName))
            layer.Image.UvRect = layer.Image.UvRect with { X = layer.Image.UvRect.X + layer.Speed * Time.Delta };
    }
}
