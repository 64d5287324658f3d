namespace Tessary.World.Features;

internal sealed record BattleSquad(Unit Unit, int Size);
