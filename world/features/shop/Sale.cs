namespace Tessary.World.Features;

/// <param name="Leads">What a click on it opens, as the client calls that.</param>
internal sealed record Sale(int Id, string Kind, string Leads, long End);
