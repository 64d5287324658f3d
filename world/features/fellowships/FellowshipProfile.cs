using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>The looks and rules of a fellowship. Its archmage and its mages can change them.</summary>
internal sealed record FellowshipProfile(
    string Name, string Description, string Shape, uint ShapeColor, string Symbol, uint SymbolColor, bool TakesInvitations,
    string Admission)
{
    public const int MaxName = 25;

    private const int MinName = 4, MaxDescription = 500;

    public void ApplyTo(Turn turn, Fellowship fellowship)
    {
        var name = Clean(Name);
        var description = Clean(Description);
        if (name.Length is < MinName or > MaxName || name.Contains('\r'))
            throw new RefusalException("Choose another name", "The name of a fellowship has between 4 and 25 characters.");
        if (description.Length > MaxDescription)
            throw new RefusalException("Too long", "The description has at most 500 characters.");
        if (!IsCalled(fellowship, name) && turn.Players.Fellowships.Exists(other => IsCalled(other, name)))
            throw new RefusalException("Choose another name", "Another fellowship already goes by this name.");
        var shapeColor = Array.IndexOf(Fellowship.Colors, ShapeColor);
        var symbolColor = Array.IndexOf(Fellowship.Colors, SymbolColor);
        if (shapeColor < 0 || symbolColor < 0 || !IsPart(Shape, "guildbanner") || !IsPart(Symbol, "guildicon")
            || Admission is not ("open" or "application_only" or "closed"))
            throw new RefusalException("Unknown banner", "Nobody here can make such a banner.");
        fellowship.Name = Changed(fellowship.Name, name);
        fellowship.Description = Changed(fellowship.Description, description);
        fellowship.Shape = Shape;
        fellowship.ShapeColor = shapeColor;
        fellowship.Symbol = Symbol;
        fellowship.SymbolColor = symbolColor;
        fellowship.TakesInvitations = TakesInvitations;
        fellowship.Admission = Admission;
    }

    // The fellowships of computer-run players have a German name, too.
    private static bool IsCalled(Fellowship fellowship, string name) =>
        name.Equals(German.AsWritten(fellowship.Name), StringComparison.OrdinalIgnoreCase)
        || name.Equals(German.Of(fellowship.Name), StringComparison.OrdinalIgnoreCase);

    // Text that the player has left as it was stays translatable.
    private static string Changed(string old, string text) =>
        text == old || text == German.Of(old) ? old : German.KeepAsWritten(text);

    private static bool IsPart(string id, string kind) => Enumerable.Range(1, 10).Any(number => id == $"{kind}{number:00}");

    // Removes control characters, except for line ends, which the client writes as "\r".
    private static string Clean(string? text) => string.Concat(German.AsWritten(text ?? "").Replace('\n', '\r')
        .Where(letter => letter == '\r' || !char.IsControl(letter))).Trim();
}
