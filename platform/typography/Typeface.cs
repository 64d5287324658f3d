using System.Collections.Concurrent;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace Tessary.Platform.Typography;

/// <summary>One font file, open for Skia and HarfBuzz for the life of the process.</summary>
internal sealed class Typeface
{
    private const int Em = 2048;

    private static readonly ConcurrentDictionary<(string, int, SKFontStyleSlant), Typeface> Known = new();
    // Digits of equal width, so that a running number does not tremble.
    private static readonly Feature[] Features = [Feature.Parse("lnum"), Feature.Parse("tnum"), Feature.Parse("-liga")];

    private readonly SKFont font;
    private readonly HarfBuzzSharp.Font? shaper;
    private readonly Buffer buffer = new();

    private Typeface(SKTypeface typeface)
    {
        font = new SKFont(typeface) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        // A system without any font answers with an empty typeface.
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

    /// <summary>Appends the glyphs of that part of the text, from left to right, measured in ems.</summary>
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
