namespace Tessary.World.Features;

/// <summary>
/// A reward that neither the stores nor the inventory hold, such as experience for a fellowship. The feature it belongs to hears
/// of it and keeps it.
/// </summary>
/// <param name="Type">The wire's word for the kind.</param>
internal sealed record Gained(string Type, string Id, int Amount) : Deed(Id, Amount);
