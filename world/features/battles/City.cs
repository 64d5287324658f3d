namespace Tessary.World.Features;

internal sealed partial class City
{
    public int BattlesFought { get; set; }

    /// <summary>Whose fallen can still be healed.</summary>
    public FoughtBattle? LastBattle { get; set; }
}
