namespace Tessary.World.Features;

partial class City
{
    /// <summary>Buildings whose culture counts twice, thanks to neighbours, and until when, in Unix seconds.</summary>
    public Dictionary<int, long> AdmiredUntil { get; set; } = [];

    /// <summary>Constructions to come that neighbours will lend a hand with.</summary>
    public int HelpedBuilders { get; set; }

    /// <summary>When one of the world's own fellows will help next.</summary>
    public long NextHelp { get; set; }
}
