namespace Tessary.World.Features;

/// <summary>The player is being expelled from a fellowship. Features hear of it while the player is still a member.</summary>
internal sealed record Expelled() : Deed("");
