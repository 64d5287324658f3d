namespace Tessary.World.Features;

/// <param name="Fallen">By the squad's id in the battle.</param>
internal sealed record FoughtBattle(int Id, Dictionary<int, FallenUnits> Fallen);
