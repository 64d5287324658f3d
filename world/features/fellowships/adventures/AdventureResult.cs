namespace Tessary.World.Features;

/// <param name="Stage">
/// The stage that the fellowship reached in the end, if its prizes must still be given out; otherwise 0.
/// </param>
/// <param name="Helpers">The players who have helped in this stage, and still get its prizes.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
