namespace Tessary.World.Features;

/// <param name="Stage">The stage that was done, but whose chest nobody had opened by the end; 0 if there was none.</param>
/// <param name="Helpers">The players who have a share in that chest.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
