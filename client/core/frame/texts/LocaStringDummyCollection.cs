/*
 * Lists complete translation keys, four of which TimeFormatting only joins together at run time:
 * "%s " plus the unit "d" gives "%s d". A unit changed there must change here too.
 */
namespace Tessary.Client.Core.Frame.Texts;

/// <summary>
/// Keys of texts that a search for translated texts in the code may miss. The translations must contain all these keys.
/// </summary>
public static class LocaStringDummyCollection
{
    /// <summary>
    /// Ends three of the keys, so an edit here changes all three, and their translations must
    /// follow.
    /// </summary>
    private const string TradeAndHelp = "In addition, you can provide Neighborly Help.";
    /// <summary>
    /// Stops before naming the trade partner, because the keys differ there: "members of your
    /// Fellowship" or "discovered players".
    /// </summary>
    private const string NoFee = "You don't have to pay a fee when you trade with";

    public static IReadOnlyList<string> Keys { get; } =
    [
        "%s d", "%s h", "%s m", "%s s",
        "EVOLUTION|Pet Boost",
        "GUILDS|Archmage", "GUILDS|Mage", "GUILDS|Ambassador", "GUILDS|Fellow",
        "MOBILE_138|Fellowship Chat",
        "MOBILE_143|Greetings %s!", "MOBILE_143|Not so great", "MOBILE_143|Rate us now!", "MOBILE_143|Maybe later",
        "MOBILE_143|How can we help?", "MOBILE_143|I am sorry to hear that something's is not as expected. Let's talk!",
        "MOBILE_143|Contact Support", "MOBILE_143|Visit Forums",
        $"GUILDS|Fellows are always discovered. {NoFee} members of your Fellowship. {TradeAndHelp}",
        "MOBILE_169|Undiscovered",
        $"Scout a province next to this city to discover %s. {NoFee} discovered players. {TradeAndHelp}",
        "Discovered",
        $"All players that live next to a Province you scouted are \"discovered\". {NoFee} discovered players. {TradeAndHelp}",
        "Server Maintenance In Progress",
        "Ascended Goods", "Sentient Goods", "Standard Goods",
    ];
}
