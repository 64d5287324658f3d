namespace Tessary.World.Features;

/// <param name="Sets">The ids of the resource sets that contain the resource, separated by spaces.</param>
internal sealed record Resource(GoodConfigurationVO Record, string Sets);
