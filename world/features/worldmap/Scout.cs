namespace Tessary.World.Features;

/// <summary>On its way to a province, which it reaches when it is due.</summary>
internal sealed record Scout(int Column, int Row, int Seconds, long Due);
