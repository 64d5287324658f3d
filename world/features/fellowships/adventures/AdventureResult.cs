namespace Tessary.World.Features;

/// <summary>A fellowship's result in an adventure that has ended.</summary>
/// <param name="Stage">
/// The stage that the fellowship had completed when the adventure ended, if nobody had collected the prizes of this stage.
/// Otherwise 0.
/// </param>
/// <param name="Helpers">The players who have helped in this stage, and still get its prizes.</param>
internal sealed record AdventureResult(int Points, int Stage, HashSet<int> Helpers);
