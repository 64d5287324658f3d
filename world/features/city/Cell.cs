namespace Tessary.World.Features;

internal readonly record struct Cell(int X, int Y);
