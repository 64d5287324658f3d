namespace Tessary.Client.Game.Spire.Map;

/// <summary>The pictures and the position of a gate. If the name of a picture is empty, a default picture is shown.</summary>
public sealed class SpireGateImageData
{
    public int Id { get; set; }

    public string CloudImage { get; set; } = "";

    public string GateImage { get; set; } = "";

    public Vector2 Position { get; set; } = SpireConstants.A_FAR_AWAY_VECTOR;

    /// <inheritdoc cref="SpireEncounterImageData.SortingOrder"/>
    public int SortingOrder { get; set; }
}
