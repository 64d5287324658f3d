namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The day up to which mana has faded, counted from 1970.</summary>
    public long ManaDay { get; set; }
}
