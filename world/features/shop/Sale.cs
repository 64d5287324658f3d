namespace Tessary.World.Features;

/// <param name="Leads">The client's name for the screen that opens when the player clicks on the sale.</param>
internal sealed record Sale(int Id, string Kind, string Leads, long End);
