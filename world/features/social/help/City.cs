namespace Tessary.World.Features;

partial class City
{
    /// <summary>Buildings whose culture counts twice, thanks to neighbours, and until when, in Unix seconds.</summary>
    public Dictionary<int, long> AdmiredUntil { get; set; } = [];

    /// <summary>How often neighbours have left coins in the main hall that wait to be collected.</summary>
    public int HelpedHall { get; set; }

    /// <summary>Chests of thanks that the player has not opened yet.</summary>
    public int HelpChests { get; set; }

    /// <summary>Constructions to come that neighbours will lend a hand with.</summary>
    public int HelpedBuilders { get; set; }

    /// <summary>When a computer-run fellow will help next.</summary>
    public long NextHelp { get; set; }
}
