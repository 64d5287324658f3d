namespace Tessary.World.Features;

/// <summary>
/// Screens that advertise a sale. The client shows such a screen again and again until the player has accepted or closed it.
/// </summary>
internal static class Interstitials
{
    private const int Hour = 3600;

    public static List<Crm3InterstitialVO> For(Turn turn) =>
    [
        .. turn.City.Sales
            .Select(
                sale => sale.Kind switch { Sales.Land => OfLand(turn, sale), Sales.Bazaar => OfBazaar(turn, sale), _ => null })
            .OfType<Crm3InterstitialVO>().Where(interstitial => !turn.City.InterstitialsAnswered.Contains(interstitial.targetId)),
    ];

    /// <summary>
    /// Remembers that the player has accepted or declined an offer. Also forgets the answers to offers that are over.
    /// </summary>
    public static void Answer(Turn turn, string? id)
    {
        if (id is null || !For(turn).Exists(interstitial => interstitial.targetId == id))
            return;
        turn.City.InterstitialsAnswered.RemoveWhere(answered => !turn.City.Sales.Exists(sale => IdOf(sale) == answered));
        turn.City.InterstitialsAnswered.Add(id);
    }

    private static string IdOf(Sale sale) => $"{sale.Kind}-{sale.End}";

    private static Crm3InterstitialVO OfLand(Turn turn, Sale sale) => Describe(
        turn, sale, 1, "constructionMenuExpansionsTab", "land", "Land for less",
        "For a short while, new land for your city costs a quarter fewer diamonds.");

    private static Crm3InterstitialVO OfBazaar(Turn turn, Sale sale) => Describe(
        turn, sale, 2, "inGameOffer", "bazaar", "The bazaar is in town",
        "Five bargains for diamonds, for as long as the awnings are up.");

    private static Crm3InterstitialVO Describe(
        Turn turn, Sale sale, int priority, string leads, string picture, string title, string text)
    {
        Crm3CallToActionVO call = new() { targetId = IdOf(sale), type = leads };
        var secondsLeft = sale.End - turn.City.Now;

        // There is no countdown. It would begin when the screen opens, which can be hours after the screen was sent.
        Dictionary<string, AbstractCrmScreenComponentVO> components = new()
        {
            ["title"] = new CrmScreenKeyValueComponentVO { value = title },
            ["text"] = new CrmScreenKeyValueComponentVO { value = text },
            ["picture"] = new CrmScreenImageComponentVO { value = PictureOf(turn, picture) },
            ["speaker"] = new CrmScreenKeyValueComponentVO { value = "trader" },
            ["resource"] = new CrmScreenKeyValueComponentVO { value = Resources.Premium },
            ["badge"] = new CrmScreenKeyValueComponentVO { value = "new" },
            ["button"] = new CrmScreenButtonComponentVO { buttonIndex = 1, caption = "Have a look", cta = call },
        };
        return new Crm3InterstitialVO
        {
            targetId = IdOf(sale),

            // The closer the sale's end, the more occasions there are to show the screen.
            displayPoints =
            [
                "backToCity", .. secondsLeft < 24 * Hour ? ["login"] : (string[])[], .. secondsLeft < 3 * Hour
                    ? ["instant"] : (string[])[],
            ],
            cta = call,
            priority = priority,
            validPlatforms = [],
            validTo = (int)sale.End,
            screen = new CrmScreenVO { id = "defaultScreen", components = components },
        };
    }

    // The address must begin with "http:", because the client would otherwise use "https:".
    private static string PictureOf(Turn turn, string name) => $"{turn.Realm.Addresses.Content}/files/{name}.webp";
}
