namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The client's settings in their wire form; the world only keeps them.</summary>
    public string? Settings { get; set; }
}
