namespace Tessary.World.Features;

internal sealed record AdventureCost(string Resource, int Amount);
