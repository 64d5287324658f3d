namespace Tessary.Client.Game.Spire.Map;

/// <summary>A gate's pictures and its place. Without a name, the template's own picture stays.</summary>
public sealed class SpireGateImageData
{
    public int Id { get; set; }

    public string CloudImage { get; set; } = "";

    public string GateImage { get; set; } = "";

    public Vector2 Position { get; set; } = SpireConstants.A_FAR_AWAY_VECTOR;

    /// <inheritdoc cref="SpireEncounterImageData.SortingOrder"/>
    public int SortingOrder { get; set; }
}
