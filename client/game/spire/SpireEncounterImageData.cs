namespace Tessary.Client.Game.Spire;

/// <summary>The names of the pictures of one point on the map.</summary>
public sealed class SpireEncounterImageData
{
    public int Id { get; set; }

    public string ImagePath { get; set; } = "";

    public string ChestImagePath { get; set; } = "";
}
