using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>Replaces the markers "%s" and "%d" in a text by parameters.</summary>
public static partial class SprintfFormat
{
    [GeneratedRegex("%[sd]+")]
    private static partial Regex Marker { get; }

    /// <summary>
    /// Replaces each marker by the next parameter, or by nothing if there are no more. Longer sequences such as "%sd" stay in the
    /// text, but also use up a parameter. Markers inside a parameter, as in a player's name, are plain text.
    /// </summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? Sprintf(string? input, params ReadOnlySpan<object?> parameters)
    {
        if (string.IsNullOrEmpty(input))
            return input;
        var text = new DefaultInterpolatedStringHandler(0, 0, null, stackalloc char[256]);
        var copied = 0;
        var used = 0;
        foreach (var match in Marker.EnumerateMatches(input))
        {
            var parameter = used < parameters.Length ? parameters[used++] : null;
            if (match.Length > 2)
                continue;
            text.AppendFormatted(input.AsSpan(copied..match.Index));
            text.AppendFormatted(parameter);
            copied = match.Index + match.Length;
        }

        text.AppendFormatted(input.AsSpan(copied));
        return text.ToStringAndClear();
    }
}
