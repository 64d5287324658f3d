namespace Tessary.World.Features;

/// <param name="Stage">The one whose chest nobody had opened by the end, or 0.</param>
/// <param name="Helpers">Who has a share in that chest.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
