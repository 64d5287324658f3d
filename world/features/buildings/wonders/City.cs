namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The phases of the ancient wonders that can be worked on, by the design's key.</summary>
    public Dictionary<string, WonderPhase> WonderPhases { get; set; } = [];

    /// <summary>The design's keys of the wonders that others should help with first.</summary>
    public HashSet<string> FavouriteWonders { get; set; } = [];

    /// <summary>Knowledge points that others have given to the wonders on <see cref="WonderHelpDay"/>.</summary>
    public int WonderHelp { get; set; }

    /// <summary>How much mana a wonder has given for cast spells so far.</summary>
    public int ManaFromSpells { get; set; }

    /// <summary>In days since 1970.</summary>
    public long WonderHelpDay { get; set; }

    /// <summary>The owners of the wonders that the player has helped with, each with the design's key.</summary>
    public HashSet<string> WondersHelped { get; set; } = [];
}
