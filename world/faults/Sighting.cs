namespace Tessary.World.Faults;

/// <summary>What a request asked for: its path and, for a batch of game methods, the names of the methods.</summary>
internal sealed record Sighting(string Path, string[] Methods)
{
    public bool Matches(string target) =>
        Path.Contains(target, StringComparison.Ordinal)
        || Methods.Any(method => method == target || method.StartsWith(target + ".", StringComparison.Ordinal));
}
