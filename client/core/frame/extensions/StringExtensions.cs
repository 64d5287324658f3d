/*
 * Converts names and paths into new strings. Capitalize and Camelize turn null into an empty
 * string, while the other methods throw on null.
 */
using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Extensions;

public static partial class StringExtensions
{
    [GeneratedRegex("[^A-Za-z0-9_]")]
    private static partial Regex NotAlphaNumeric { get; }

    /// <summary>
    /// Ignores the system's language, so "iron" becomes "Iron" even under Turkish settings.
    /// </summary>
    public static string Capitalize(this string? text) =>
        string.IsNullOrEmpty(text) ? "" : char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>"resource_good_marble" becomes "resourceGoodMarble". Double slashes are removed.</summary>
    public static string Camelize(this string? text) =>
        string.Concat((text ?? "").Replace("//", "").Split('_').Select((part, index) => index == 0 ? part : part.Capitalize()));

    public static string ReplaceBackSlashWithForwardSlash(this string text) => text.Replace('\\', '/');

    /// <summary>
    /// Outside Windows, Path does not treat a backslash as a separator. Replacing it first makes
    /// "a\b.png" give "b" everywhere.
    /// </summary>
    public static string GetSlashSafeFileNameWithoutExtension(this string path) =>
        Path.GetFileNameWithoutExtension(path.ReplaceBackSlashWithForwardSlash());

    /// <summary>
    /// Also drops spaces and letters beyond ASCII, so "a-b é_1" becomes "ab_1", and different texts
    /// can give the same result.
    /// </summary>
    public static string OnlyAlphaNumericAndUnderscore(this string text) => NotAlphaNumeric.Replace(text, "");
}
