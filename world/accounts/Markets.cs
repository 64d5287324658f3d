using Tessary.World.Content;
using Tessary.World.Hosting;

namespace Tessary.World.Accounts;

/// <summary>
/// A market is the login server of one country. Its gates lead to the worlds: "de2" is the German gate to world "2".
/// </summary>
internal static class Markets
{
    public const string Development = "lo";

    /// <summary>The markets that players can choose: one for each language of the game.</summary>
    public static readonly string[] Offered = ["en", German.Market];

    private static readonly string[] WorldNames = ["Alderreach", "Brightmere"];

    private static readonly HashSet<string> Ids =
        [.. "auto xa xb xc xd xe xs xx yy lo br cz de dk es en fi fr gr hu it nl no pl pt ro ru se sk tr us zz".Split(' ')];

    public static bool Exists(string market) => Ids.Contains(market);

    public static bool HasGate(string market, string gate) =>
        Enumerable.Range(1, WorldNames.Length).Any(number => gate == market + number);

    public static string WorldBehind(string gate) => gate[^1..];

    /// <summary>The game servers that players of a country can choose. New players are sent to the first one.</summary>
    public static List<LoginWorldVO> GatesOf(string market, Addresses addresses) =>
    [
        .. WorldNames.Select((name, index) => new LoginWorldVO
        {
            id = market + (index + 1),
            numericId = index + 1,
            name = name,
            url = addresses.World(market + (index + 1)),
            register = true,
            login = true,
            best = index == 0,
            rank = index + 1,
        }),
    ];
}
