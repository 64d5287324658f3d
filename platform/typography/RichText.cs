using System.Globalization;
using System.Text;

namespace Tessary.Platform.Typography;

/// <summary>
/// Reads formatting tags in texts: <c>&lt;b&gt;</c>, <c>&lt;color=#RRGGBB&gt;</c> (also #RRGGBBAA or the name of a colour) and
/// <c>&lt;size=30&gt;</c> (also a percentage such as 80%). Anything else in angle brackets is ordinary text.
/// </summary>
public static class RichText
{
    private const float LargestScale = 10;

    /// <summary>An invisible character. If it follows an opening angle bracket, the bracket does not begin a tag.</summary>
    private const char Quoting = '\u2060';

    /// <summary>Prepares a user's text for use in a rich text: tags have no effect and are shown as written.</summary>
    public static string Quote(string text) => text.Replace("<", "<" + Quoting);

    /// <summary>The text without its tags.</summary>
    public static string Strip(string text) => Parse(text, Font.Default, 1, []);

    /// <summary>Returns the text without its tags, and appends a style for each character that is left.</summary>
    internal static string Parse(string text, Font font, float size, List<CharacterStyle> styles)
    {
        var plain = new StringBuilder(text.Length);
        var bold = 0;
        var colors = new Stack<Color>();
        var scales = new Stack<float>();
        var style = new CharacterStyle(font, 1, null);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and var end && Apply(text.AsSpan(i + 1, end - i - 1)))
            {
                style = new CharacterStyle(
                    bold > 0 ? font.Bolder : font, scales.Count > 0 ? scales.Peek() : 1, colors.Count > 0 ? colors.Peek() : null);
                i = end;
                continue;
            }

            if (text[i] == Quoting && i > 0 && text[i - 1] == '<')
                continue;
            plain.Append(text[i]);
            styles.Add(style);
        }

        return plain.ToString();

        bool Apply(ReadOnlySpan<char> tag)
        {
            if (tag is "b" or "/b")
                bold = Math.Max(0, bold + (tag is "b" ? 1 : -1));
            else if (tag is "/color")
                colors.TryPop(out _);
            else if (tag is "/size")
                scales.TryPop(out _);
            else if (tag.StartsWith("color=") && ColorOf(tag[6..].Trim("\"'")) is { } color)
                colors.Push(color);
            else if (tag.StartsWith("size=")
                && float.TryParse(tag[5..].Trim("\"'%"), CultureInfo.InvariantCulture, out var value) && value > 0)
                scales.Push(Math.Min(value / (tag.Contains('%') ? 100 : size), LargestScale));
            else
                return false;
            return true;
        }
    }

    private static Color? ColorOf(ReadOnlySpan<char> text) =>
        Color.TryParse(text, out var color) ? color
        : System.Drawing.Color.FromName(text.ToString()) is { IsKnownColor: true } named
            ? Color.FromBytes(named.R, named.G, named.B, named.A)
        : null;
}
