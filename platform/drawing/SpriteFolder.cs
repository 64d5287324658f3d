using System.Text.Json;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Finds and loads the sprites in the folders under <c>sprites/</c>. A sprite is a picture file, or is listed in a JSON file of
/// its folder.
/// </summary>
internal static class SpriteFolder
{
    private const string Root = "sprites/", IndexExtension = ".json";

    public static Sprite? Load(AssetLibrary library, string path)
    {
        var file = AssetLibrary.FileOf("sprites", path, "");
        var folder = file[..(file.LastIndexOf('/') + 1)];
        var entry = IndexOf(library, folder).GetValueOrDefault(file[folder.Length..]);
        var texture = entry?.File is { } sheet
            ? Texture.LoadFile(library, sheet.StartsWith('/') ? Root + sheet[1..] : folder + sheet)
            : Texture.Load(library, path);
        if (texture is null)
            return entry is null ? null : throw new FormatException($"{folder} lists it, but its picture is missing");
        var source = entry?.Rect is [var x, var y, var width, var height]
            ? SKRect.Create(x, y, width, height)
            : SKRect.Create(texture.Width, texture.Height);
        return new Sprite(texture, source)
        {
            Path = path,
            Anchor = entry?.Anchor is [var across, var down] ? new(across, down) : new(source.Width / 2, source.Height / 2),
            PixelsPerUnit = entry?.PixelsPerUnit is > 0 and var density ? density : 100,
            Border = entry?.Border is [var left, var top, var right, var bottom] ? new Edges(left, top, right, bottom) : default,
            FrameColumns = entry?.Frames is [var columns, _, _] ? (int)columns : 1,
            FrameCount = entry?.Frames is [_, var count, _] ? (int)count : 1,
            FramesPerSecond = entry?.Frames is [_, _, var pace] ? pace : 0,
            IsHiddenWhileStopped = entry?.IsHiddenWhileStopped ?? false,
            Turns = entry?.Turns is { } turns ? [.. turns.Select(turn => InWorld(turn, entry.PixelsPerUnit ?? 100))] : [],
            Spots = entry?.Spots ?? [],
        };
    }

    public static IEnumerable<string> List(AssetLibrary library, string start)
    {
        foreach (var file in library.Source.List((Root + start.ToLowerInvariant()).TrimEnd('/')))
        {
            var folder = file[..(file.LastIndexOf('/') + 1)];
            var name = file[folder.Length..];
            var index = IndexOf(library, folder);
            if (Path.GetExtension(name) == IndexExtension)
            {
                foreach (var listed in index.Keys)
                    yield return folder[Root.Length..] + listed;
            }
            else if (Path.GetExtension(name) is ".webp" or ".png" && !index.Values.Any(entry => entry.File == name))
            {
                yield return Path.ChangeExtension(file[Root.Length..], null);
            }
        }
    }

    private static Matrix3x2? InWorld(float[]? turn, float density) => turn is not [var a, var b, var c, var d, var x, var y]
        ? null : new Matrix3x2(a, -b, -c, d, x / density, -y / density);

    // Reads the JSON files of a folder. Uses no serializer, because a serializer takes long to get ready, and sprites are needed
    // early at each start of the program.
    private static Dictionary<string, Entry> IndexOf(AssetLibrary library, string folder) =>
        library.Keep(folder + '*' + IndexExtension, (library, _) =>
        {
            var index = new Dictionary<string, Entry>();
            foreach (var file in library.Source.List(folder.TrimEnd('/')))
            {
                if (!file.EndsWith(IndexExtension, StringComparison.Ordinal) || file.LastIndexOf('/') != folder.Length - 1)
                    continue;
                try
                {
                    using var list = JsonDocument.Parse(library.Source.Read(file));
                    foreach (var listed in list.RootElement.EnumerateObject())
                        index.Add(listed.Name, new Entry(listed.Value));
                }
                catch (Exception exception)
                {
                    // Goes on with the other JSON files of the folder.
                    ContentMistakes.Report($"{file} is damaged: {exception.Message}");
                }
            }

            return index;
        }) ?? [];

    private sealed class Entry(JsonElement listed)
    {
        public string? File { get; } = listed.TryGetProperty("file", out var file) ? file.GetString() : null;

        public float[]? Rect { get; } = Numbers(listed, "rect");

        public float[]? Anchor { get; } = Numbers(listed, "anchor");

        public float? PixelsPerUnit { get; } = listed.TryGetProperty("pixelsPerUnit", out var density)
            ? density.GetSingle() : null;

        public float[]? Border { get; } = Numbers(listed, "border");

        /// <summary>The number of columns, the number of frames, and the frames per second.</summary>
        public float[]? Frames { get; } = Numbers(listed, "frames");

        public bool IsHiddenWhileStopped { get; } = listed.TryGetProperty("appearing", out var appearing) && appearing.GetBoolean();

        /// <summary>
        /// The values for <see cref="Sprite.Turns"/>: for each frame, the six numbers of a <see cref="Matrix3x2"/>, row by row.
        /// In the file, lengths are in pixels and y grows downwards.
        /// </summary>
        public float[]?[]? Turns { get; } = listed.TryGetProperty("turns", out var turns)
            ? [.. turns.EnumerateArray().Select(turn => turn.ValueKind == JsonValueKind.Null ? null : Numbers(turn))]
            : null;

        public (string Name, Vector2 Place)[]? Spots { get; } = listed.TryGetProperty("spots", out var spots)
            ? [.. spots.EnumerateArray().Select(Spot)]
            : null;

        private static (string, Vector2) Spot(JsonElement spot) =>
            (spot[0].GetString()!, new Vector2(spot[1].GetSingle(), spot[2].GetSingle()));

        private static float[]? Numbers(JsonElement listed, string name) =>
            listed.TryGetProperty(name, out var list) ? Numbers(list) : null;

        private static float[] Numbers(JsonElement list)
        {
            var numbers = new float[list.GetArrayLength()];
            for (var i = 0; i < numbers.Length; i++)
                numbers[i] = list[i].GetSingle();
            return numbers;
        }
    }
}
