namespace Tessary.World.State;

internal readonly record struct Cell(int X, int Y);
