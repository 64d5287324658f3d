using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Devices;

/// <summary>Reads and compares the version of iOS. On other systems, all comparisons return false.</summary>
public static partial class IosHelper
{
    public static string iOSVersion => GetCurrentVersion()?.ToString() ?? "";

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits { get; }

    public static Version? GetCurrentVersion() => BuildDefines.IsIOS ? Environment.OSVersion.Version : null;

    public static bool HasMinimumVersion(Version version) => GetCurrentVersion() is { } current && current >= version;

    public static bool HasMaximumVersion(Version version) => GetCurrentVersion() is { } current && current <= version;

    /// <summary>Returns the first number in the text. If there is none, reports an error and returns 0.</summary>
    public static int ParseVersion(string text)
    {
        if (!int.TryParse(Digits.Match(text).ValueSpan, out var major))
            ErrorTracking.RecordException("IosVersionNotParsed", $"IosHelper could not parse '{text}'");
        return major;
    }
}
