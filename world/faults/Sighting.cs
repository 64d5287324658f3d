namespace Tessary.World.Faults;

/// <summary>What an exchange asked for: its path and, for a game batch, its methods. Never its parameters.</summary>
internal sealed record Sighting(string Path, string[] Methods)
{
    public bool Matches(string target) =>
        Path.Contains(target, StringComparison.Ordinal)
        || Methods.Any(method => method == target || method.StartsWith(target + ".", StringComparison.Ordinal));
}
