namespace Tessary.World.Features;

/// <param name="Unit">The base name of the troops.</param>
/// <param name="SquadSize">How many troops the squad had before the battle.</param>
/// <param name="Price">The price in diamonds for healing all the fallen troops.</param>
internal sealed record FallenUnits(string Unit, int Amount, int SquadSize, int Price);
