namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The last day for which the fading of mana was calculated, in days since 1970.</summary>
    public long ManaDay { get; set; }
}
