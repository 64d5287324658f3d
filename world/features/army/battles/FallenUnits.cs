namespace Tessary.World.Features;

/// <param name="Unit">Their base name.</param>
/// <param name="SquadSize">Before the battle.</param>
/// <param name="Price">What it costs to heal them all, in diamonds.</param>
internal sealed record FallenUnits(string Unit, int Amount, int SquadSize, int Price);
