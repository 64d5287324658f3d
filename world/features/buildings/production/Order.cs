namespace Tessary.World.Features;

/// <summary>An order in a building's queue. A finished order stays in the queue until its yield is collected.</summary>
internal sealed record Order(int BuildingId, int Option, int Amount, int Seconds, long Due);
