namespace Tessary.World.Features;

/// <summary>Somebody else puts the player out of the fellowship, whose member the player still is for this moment.</summary>
internal sealed record Expelled() : Deed("");
