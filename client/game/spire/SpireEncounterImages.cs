namespace Tessary.Client.Game.Spire;

/// <summary>A settings record: the pictures of one level's points.</summary>
public sealed class SpireEncounterImages
{
    public List<SpireEncounterImageData> SpireMapImageData { get; set; } = [];
}
