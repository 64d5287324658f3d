using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>The pictures of cliffs, waters and ruins around the map.</summary>
internal static class Country
{
    // The approximate scale of the pictures on the screen when the camera is as far away as possible.
    private const float FarScale = 0.25f;

    public static List<Sprite> Load(AssetResolution quality)
    {
        List<Sprite> pieces = [];
        while (CityPictures.LoadFar($"landscape/{pieces.Count}", quality, FarScale) is { } piece)
            pieces.Add(piece);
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
