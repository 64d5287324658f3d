namespace Tessary.Client.Game.Spire.Map;

/// <summary>The pictures and the position of one encounter on the map, and the path that leads to it.</summary>
public sealed class SpireEncounterImageData
{
    public int Id { get; set; }

    public string ImagePath { get; set; } = "";

    /// <summary>Empty if the encounter has no chest.</summary>
    public string ChestImagePath { get; set; } = "";

    public Vector2 Position { get; set; } = SpireConstants.A_FAR_AWAY_VECTOR;

    /// <summary>Pictures with a lower value lie on top.</summary>
    public int SortingOrder { get; set; }

    /// <summary>
    /// The player's figure walks along this path, and waits at the second to last position until the chest is opened.
    /// </summary>
    public List<Vector2> AnimationPath { get; set; } = [Vector2.Zero, Vector2.Zero];

    public Vector2 GetStartingPosition() => AnimationPath[0];

    public Vector2 GetEndPosition() => AnimationPath[^1];

    public Vector2 GetNextToEncounterPosition() => AnimationPath[^2];

    public List<Vector2> GetPathNextToEncounter() => AnimationPath[..^1];
}
