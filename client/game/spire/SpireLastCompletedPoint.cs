namespace Tessary.Client.Game.Spire;

/// <param name="PointId">0 before the first.</param>
public sealed record SpireLastCompletedPoint(int PointId, int Level);
