using System.Buffers;
using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Content.Transfer;

/// <summary>Decides which file names from a server are safe to use in a path.</summary>
public static partial class SafeFileName
{
    private const int Longest = 200;

    private static readonly SearchValues<char> Forbidden = SearchValues.Create("/\\:*?\"<>|");

    /// <summary>Whether the name is a valid file name on every operating system, without any folder in front.</summary>
    public static bool IsValid([NotNullWhen(true)] string? name) =>
        name is { Length: > 0 and <= Longest } and [not ('.' or ' '), ..] and [.., not ('.' or ' ')]
        && !name.AsSpan().ContainsAny(Forbidden)
        && !name.AsSpan().ContainsAnyInRange('\0', '\u001f')
        && !DeviceName().IsMatch(name);

    [GeneratedRegex(@"^(CON|PRN|AUX|NUL|COM\d|LPT\d) *(\.|$)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex DeviceName();
}
