namespace Tessary.World.Features;

/// <param name="Stage">The last stage, if its prizes must still be given out; otherwise 0.</param>
/// <param name="Helpers">The players who have helped in the last stage, and still get its prizes.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
