using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>The pictures of cliffs, waters and ruins around the map.</summary>
internal static class Country
{
    /// <summary>Loads two versions of every picture: a sharp one for near views, and a coarse one for all others.</summary>
    public static List<(Sprite Near, Sprite Far)> Load(AssetResolution quality)
    {
        List<(Sprite Near, Sprite Far)> pieces = [];
        while (CityPictures.LoadFar($"landscape/{pieces.Count}", AssetResolution.Lowest) is { } far)
        {
            // The start would take longer if all the large pictures were decoded. Each is decoded when it is first drawn.
            using var scope = Texture.PutOffDecoding();
            pieces.Add((CityPictures.Load($"landscape/{pieces.Count}", quality) ?? far, far));
        }

        return pieces;
    }

    /// <summary>Returns a function that tells whether cliffs, waters or ruins cover a position, given in cells.</summary>
    /// <param name="outline">A picture with an opaque pixel for each covered cell. Its middle is the cell (0, 0).</param>
    public static Predicate<Vector2> Within(Sprite? outline)
    {
        if (outline is null)
            return _ => false;
        var (width, height) = (outline.Texture.Width, outline.Texture.Height);
        using var pixels = outline.Texture.Image.PeekPixels();
        var alphas = pixels.GetPixelSpan<uint>().ToArray();
        return cell =>
        {
            var (x, y) = ((int)MathF.Floor(cell.X) + width / 2, (int)MathF.Floor(cell.Y) + height / 2);
            return (uint)x < width && (uint)y < height && alphas[y * width + x] != 0;
        };
    }
}
