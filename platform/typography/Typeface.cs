using System.Collections.Concurrent;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace Tessary.Platform.Typography;

/// <summary>A font that is open in Skia and HarfBuzz. It stays open until the program ends.</summary>
internal sealed class Typeface
{
    private const int Em = 2048;

    private static readonly ConcurrentDictionary<(string, int, SKFontStyleSlant), Typeface> Known = new();
    // Gives all digits the same width, so that a text does not shake while a number in it changes.
    private static readonly Feature[] Features = [Feature.Parse("lnum"), Feature.Parse("tnum"), Feature.Parse("-liga")];

    private readonly SKFont font;
    private readonly HarfBuzzSharp.Font? shaper;
    private readonly Buffer buffer = new();

    private Typeface(SKTypeface typeface)
    {
        font = new SKFont(typeface) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        // If the system has no fonts, Skia returns an empty typeface.
        if (typeface.OpenStream(out var index) is not { } stream)
            return;
        using var blob = stream.ToHarfBuzzBlob();
        using var face = new Face(blob, index);
        shaper = new HarfBuzzSharp.Font(face);
        shaper.SetScale(Em, Em);
    }

    public static Typeface Of(SKTypeface typeface) =>
        Known.GetOrAdd((typeface.FamilyName, typeface.FontWeight, typeface.FontSlant), _ => new Typeface(typeface));

    public bool Has(int character) => shaper is not null && shaper.TryGetNominalGlyph(character, out _);

    /// <summary>Appends the glyphs of a part of the text, from left to right.</summary>
    public void Shape(string text, int start, int end, List<Glyph> into)
    {
        if (shaper is null)
            return;
        lock (buffer)
        {
            buffer.ClearContents();
            buffer.AddUtf16(text, start, end - start);
            buffer.GuessSegmentProperties();
            shaper.Shape(buffer, Features);
            var infos = buffer.GetGlyphInfoSpan();
            var places = buffer.GetGlyphPositionSpan();
            for (var i = 0; i < infos.Length; i++)
            {
                var offset = new Vector2(places[i].XOffset, -places[i].YOffset) / Em;
                into.Add(
                    new Glyph(this, (ushort)infos[i].Codepoint, (int)infos[i].Cluster, (float)places[i].XAdvance / Em, offset));
            }
        }
    }

    public void AddRun(SKTextBlobBuilder builder, float size, ReadOnlySpan<ushort> glyphs, ReadOnlySpan<SKPoint> places)
    {
        lock (buffer)
        {
            font.Size = size;
            builder.AddPositionedRun(glyphs, font, places);
        }
    }
}
