namespace Tessary.Client.Game.Spire;

/// <summary>A settings record: the gates of one level.</summary>
public sealed class SpireGateImages
{
    public List<SpireGateImageData> Gates { get; set; } = [];
}
