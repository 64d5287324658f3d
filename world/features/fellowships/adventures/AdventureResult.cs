namespace Tessary.World.Features;

/// <param name="Stage">The last stage, if it was done but its prizes were not given out before the end; otherwise 0.</param>
/// <param name="Helpers">The players who have helped in the last stage, and still get its prizes.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
