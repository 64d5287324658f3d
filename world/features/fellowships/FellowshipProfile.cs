using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>What members may decide of their fellowship's looks and rules.</summary>
internal sealed record FellowshipProfile(
    string Name, string Description, string Shape, uint ShapeColor, string Symbol, uint SymbolColor, bool TakesInvitations,
    string Admission)
{
    private const int MinName = 4, MaxName = 25, MaxDescription = 500;

    public void ApplyTo(Turn turn, Fellowship fellowship)
    {
        var (name, description) = (Clean(Name), Clean(Description));
        if (name.Length is < MinName or > MaxName || name.Contains('\r'))
            throw new RefusalException("Choose another name", "The name of a fellowship has between 4 and 25 characters.");
        if (description.Length > MaxDescription)
            throw new RefusalException("Too long", "The description has at most 500 characters.");
        if (turn.Players.Fellowships.Exists(
            other => other.Id != fellowship.Id && other.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new RefusalException("Choose another name", "Another fellowship already goes by this name.");
        var (shapeColor, symbolColor) = (
            Array.IndexOf(Fellowship.Colors, ShapeColor), Array.IndexOf(Fellowship.Colors, SymbolColor));
        if (shapeColor < 0 || symbolColor < 0 || !IsPart(Shape, "guildbanner") || !IsPart(Symbol, "guildicon")
            || Admission is not ("open" or "application_only" or "closed"))
            throw new RefusalException("Unknown banner", "Nobody here can make such a banner.");
        (fellowship.Name, fellowship.Description) = (German.KeepAsWritten(name), German.KeepAsWritten(description));
        (fellowship.Shape, fellowship.ShapeColor, fellowship.Symbol, fellowship.SymbolColor) = (
            Shape, shapeColor, Symbol, symbolColor);
        (fellowship.TakesInvitations, fellowship.Admission) = (TakesInvitations, Admission);
    }

    private static bool IsPart(string id, string kind) => Enumerable.Range(1, 10).Any(number => id == $"{kind}{number:00}");

    // Lines end in the client's way.
    private static string Clean(string? text) =>
        string.Concat((text ?? "").Replace('\n', '\r').Where(letter => letter == '\r' || !char.IsControl(letter))).Trim();
}
