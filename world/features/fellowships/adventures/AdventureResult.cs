namespace Tessary.World.Features;

/// <summary>A fellowship's result in an adventure that has ended.</summary>
/// <param name="Stage">The completed stage whose prizes the helpers still get; 0 if there is none.</param>
/// <param name="Helpers">The players who have helped in this stage; empty if there is none.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
