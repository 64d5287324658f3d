using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Frame.Devices;

/// <summary>The version of iOS. Every other system has none, and passes no comparison.</summary>
public static partial class IosHelper
{
    public static string iOSVersion => GetCurrentVersion()?.ToString() ?? "";

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits { get; }

    public static Version? GetCurrentVersion() => BuildDefines.IsIOS ? Environment.OSVersion.Version : null;

    public static bool HasMinimumVersion(Version version) => GetCurrentVersion() is { } current && current >= version;

    public static bool HasMaximumVersion(Version version) => GetCurrentVersion() is { } current && current <= version;

    /// <summary>The first number in the text; 0, with a report, if there is none.</summary>
    public static int ParseVersion(string text)
    {
        if (!int.TryParse(Digits.Match(text).ValueSpan, out var major))
            ErrorTracking.RecordException("IosVersionNotParsed", $"IosHelper could not parse '{text}'");
        return major;
    }
}
