using Tessary.World.Hosting;

namespace Tessary.World.Accounts;

/// <summary>The markets and their worlds. A world's id is its market's with a digit, such as "de2".</summary>
internal static class Markets
{
    public const string Development = "lo";

    private static readonly string[] WorldNames = ["Alderreach", "Brightmere"];

    private static readonly HashSet<string> Ids =
        [.. "auto xa xb xc xd xe xs xx yy lo br cz de dk es en fi fr gr hu it nl no pl pt ro ru se sk tr us zz".Split(' ')];

    public static bool Exists(string market) => Ids.Contains(market);

    public static bool HasWorld(string market, string world) =>
        Enumerable.Range(1, WorldNames.Length).Any(number => world == market + number);

    /// <summary>The first is the one that newcomers are sent to.</summary>
    public static List<LoginWorldVO> WorldsOf(string market, Addresses addresses) =>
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
