namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>
    /// The current phase of each ancient wonder that the player can work on, by the key of the wonder's design.
    /// </summary>
    public Dictionary<string, WonderPhase> WonderPhases { get; set; } = [];

    /// <summary>The wonders that other players should help with first, by the keys of their designs.</summary>
    public HashSet<string> FavouriteWonders { get; set; } = [];

    /// <summary>The knowledge points that other players have given to the wonders on <see cref="WonderHelpDay"/>.</summary>
    public int WonderHelp { get; set; }

    /// <summary>How much mana the player has received for casting spells, thanks to a wonder.</summary>
    public int ManaFromSpells { get; set; }

    /// <summary>The last day on which other players gave knowledge points, in days since 1970.</summary>
    public long WonderHelpDay { get; set; }

    /// <summary>
    /// The wonders of other players that the player has helped with. Each entry has the form "owner's id:key of the design".
    /// </summary>
    public HashSet<string> WondersHelped { get; set; } = [];
}
