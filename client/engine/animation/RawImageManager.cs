namespace Tessary.Client.Engine.Animation;

public sealed class RawImageManager : AbstractManager<RawImageManagerData>
{
    /// <summary>Scrolls each image by one frame's worth.</summary>
    public void MoveLayers(string setName)
    {
        foreach (var layer in EntriesOf(setName))
            layer.Image.UvRect = layer.Image.UvRect with { X = layer.Image.UvRect.X + layer.Speed * Time.Delta };
    }
}
