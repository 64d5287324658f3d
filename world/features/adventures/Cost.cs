namespace Tessary.World.Features;

internal sealed record Cost(string Resource, int Amount);
