using System.Globalization;

namespace Tessary.Client.Core.Frame.Builds;

/// <summary>Combines the switches of this build into one number, which distinguishes variants of the same version.</summary>
public static class ScriptingDefinesHashProvider
{
    public static int HashInt { get; } = Defined.Sum(flag => (int)flag);

    public static string Hash { get; } = HashInt.ToString(CultureInfo.InvariantCulture);

    private static IEnumerable<BuildSwitches> Defined =>
        Enum.GetValues<BuildSwitches>().Where(flag => BuildDefines.Has($"{flag}"));

    public static List<string> GetListOfDefinedSymbols() => [.. Defined.Select(flag => flag.ToString())];
}
