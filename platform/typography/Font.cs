using System.Collections.Concurrent;
using SkiaSharp;

namespace Tessary.Platform.Typography;

/// <summary>
/// A font family in one weight, such as "Cinzel Bold" or "Alegreya Sans ExtraBold". If a character is missing from the font, it
/// comes from the family of <see cref="Default"/>, from the emoji font or from any font of the system, in this order.
/// </summary>
public sealed class Font
{
    private const string DefaultFamily = "Alegreya Sans", EmojiFamily = "Noto Emoji";

    // In this family, the digit 1 looks like an I, as in ancient inscriptions. So all digits come from the default family.
    private const string InscriptionFamily = "Cinzel";

    private static readonly string[] Weights =
        ["Thin", "ExtraLight", "Light", "Regular", "Medium", "SemiBold", "Bold", "ExtraBold", "Black"];

    private static readonly ConcurrentDictionary<(string Family, int Weight), Font> Known = new();
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "fonts");
    private static readonly string[] ShippedFiles = Directory.Exists(Folder) ? Directory.GetFiles(Folder, "*.ttf") : [];
    private static int warned;

    private readonly ConcurrentDictionary<int, Typeface> byCharacter = new();

    private Font(string family, int weight) => (Family, Weight) = (family, weight);

    /// <summary>The font of labels that do not set a font.</summary>
    public static Font Default { get; } = Of(DefaultFamily, 700);

    public string Family { get; }

    /// <summary>The weight, from 100 (thin) to 900 (black).</summary>
    public int Weight { get; }

    /// <summary>The font of text inside <c>&lt;b&gt;</c> tags.</summary>
    public Font Bolder => Of(Family, Weight < 700 ? 700 : 900);

    private string FilePrefix => Family.Replace(" ", "") + "_";

    private Typeface Face => field ??= Open();

    /// <summary>Gets a font. The same family and weight always give the same object.</summary>
    public static Font Of(string family, int weight) => Known.GetOrAdd((family, weight), key => new Font(key.Family, key.Weight));

    /// <summary>Parses the name of a family, followed by a weight such as Bold. Without a weight, the font is Regular.</summary>
    /// <exception cref="FormatException">The program has font files, but none of this family.</exception>
    public static Font Parse(string text)
    {
        var blank = text.LastIndexOf(' ');
        var weight = Array.FindIndex(Weights, name => name.Equals(text[(blank + 1)..], StringComparison.OrdinalIgnoreCase));
        var font = blank > 0 && weight >= 0 ? Of(text[..blank], (weight + 1) * 100) : Of(text, 400);
        return ShippedFiles.Length == 0 || Array.Exists(ShippedFiles, font.IsOfFamily)
            ? font
            : throw new FormatException($"there is no font of the family \"{font.Family}\" in {Folder}");
    }

    public override string ToString() => $"{Family} {Weights[Math.Clamp(Weight / 100, 1, 9) - 1]}";

    internal Typeface FaceFor(int character) =>
        byCharacter.GetOrAdd(character, static (character, font) => font.Find(character), this);

    private Typeface Find(int character)
    {
        if (character < ' ' || (Face.Has(character) && !(Family == InscriptionFamily && char.IsAsciiDigit((char)character))))
            return Face;
        if (Family != DefaultFamily)
            return Of(DefaultFamily, Weight).FaceFor(character);
        var emoji = Of(EmojiFamily, 700);
        if (Array.Exists(ShippedFiles, emoji.IsOfFamily) && emoji.Face.Has(character))
            return emoji.Face;
        using var style = new SKFontStyle(Weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        return SKFontManager.Default.MatchCharacter(null, style, null, character) is { } found ? Typeface.Of(found) : Face;
    }

    /// <summary>
    /// Opens a font file. Returns null if the file is damaged. A file whose end is missing can be opened, but its letters are
    /// invisible. So this method also checks that the letter A has a shape.
    /// </summary>
    private static SKTypeface? OpenWhole(string file)
    {
        if (SKTypeface.FromFile(file) is { } face)
        {
            using var font = new SKFont(face);
            using var letter = font.GetGlyphPath(font.GetGlyph('A'));
            if (letter is { IsEmpty: false })
                return face;
        }

        ContentMistakes.Report($"The font {file} is damaged, so another one serves.");
        return null;
    }

    private bool IsOfFamily(string file) => Path.GetFileName(file).StartsWith(FilePrefix, StringComparison.OrdinalIgnoreCase);

    private Typeface Open()
    {
        var nearest = ShippedFiles.Where(IsOfFamily)
            .OrderBy(file => Math.Abs((Path.GetFileName(file)[FilePrefix.Length] - '0') * 100 - Weight - 1));
        if (nearest.Select(OpenWhole).FirstOrDefault(face => face is not null) is { } shipped)
            return Typeface.Of(shipped);
        if (Interlocked.Exchange(ref warned, 1) == 0)
            Log.Warning(
                $"The font \"{this}\" is not in {Folder}, so the system's fonts serve. The build fetches it if npm is there.");

        // `SKTypeface.FromFamilyName` would return a regular font for every weight if the system lacks the family.
        using var style = new SKFontStyle(Weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        var fonts = SKFontManager.Default;
        return Typeface.Of(
            fonts.MatchFamily(Family, style) ?? fonts.MatchCharacter(null, style, null, 'A') ?? SKTypeface.Default);
    }
}
