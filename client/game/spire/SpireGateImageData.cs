namespace Tessary.Client.Game.Spire;

/// <summary>The names of a gate's pictures.</summary>
public sealed class SpireGateImageData
{
    public string CloudImage { get; set; } = "";

    public string GateImage { get; set; } = "";
}
