using System.Text.Json;
using System.Text.Json.Serialization;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Reads the folders under <c>sprites/</c> and the JSON files in each, which together list its sprites.</summary>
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

    private static Dictionary<string, Entry> IndexOf(AssetLibrary library, string folder) =>
        library.Keep(folder + '*' + IndexExtension, (library, _) => new Dictionary<string, Entry>(
            from file in library.Source.List(folder.TrimEnd('/'))
            where file.EndsWith(IndexExtension, StringComparison.Ordinal) && file.LastIndexOf('/') == folder.Length - 1
            from entry in JsonSerializer.Deserialize(library.ReadText(file)!, SpriteListJson.Default.DictionaryStringEntry)!
            select entry)) ?? [];

    internal sealed record Entry(string? File, float[]? Rect, float[]? Anchor, float? PixelsPerUnit, float[]? Border);
}

[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(Dictionary<string, SpriteFolder.Entry>))]
internal sealed partial class SpriteListJson : JsonSerializerContext;
