namespace Tessary.World.Features;

/// <param name="Fallen">The fallen troops, by the squad's id in the battle.</param>
internal sealed record FoughtBattle(int Id, Dictionary<int, FallenUnits> Fallen);

internal sealed partial class City
{
    public int BattlesFought { get; set; }

    /// <summary>The last battle, whose fallen can still be healed.</summary>
    public FoughtBattle? LastBattle { get; set; }
}
