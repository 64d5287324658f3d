namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The client's settings in their wire form; the world only keeps them.</summary>
    public string? Settings { get; set; }

    /// <summary>The player's consent to data processing, in the form in which the client's consent dialog gives it.</summary>
    public string? ConsentToken { get; set; }

    public string? ConsentUser { get; set; }

    /// <summary>Whether the player wants letters with news; null before anybody has asked.</summary>
    public bool? WantsNewsletter { get; set; }
}
