namespace Tessary.World.Features;

/// <summary>A place in a building's queue. Once it is due it stays on as a yield, until that is picked up.</summary>
internal sealed record Order(int BuildingId, int Option, int Amount, int Seconds, long Due);
