namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The client's settings, as JSON. The world only stores them.</summary>
    public string? Settings { get; set; }

    /// <summary>The player's consent to data processing, in the form in which the client's consent dialog gives it.</summary>
    public string? ConsentToken { get; set; }

    public string? ConsentUser { get; set; }

    /// <summary>Whether the player wants the newsletter; null if the player has not been asked yet.</summary>
    public bool? WantsNewsletter { get; set; }
}
