namespace Tessary.World.Features;

/// <summary>The player is being expelled from a fellowship, but is still its member when this deed is heard.</summary>
internal sealed record Expelled() : Deed("");
