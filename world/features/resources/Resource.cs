namespace Tessary.World.Features;

/// <param name="Sets">The ids of the sets it belongs to, with spaces between them.</param>
internal sealed record Resource(GoodConfigurationVO Record, string Sets);
