namespace Tessary.World.Features;

/// <summary>An event that is played on a board of packages.</summary>
/// <param name="Second">The name and description of a currency that players find in packages.</param>
/// <param name="Exchanged">The name of the chest that players can buy with the second currency.</param>
internal sealed record ShuffleTheme(
    string Id, string Name, string Greeting, string[] Instructions, (string Name, string Description) Currency,
    (string Name, string Description) Payback, string Shop, (string Title, string Headline, string[] Steps)[] Help,
    (string Name, string Description) Second, string Exchanged)
    : Theme(Id, Name, Greeting, Instructions, "", Currency, Payback, Shop, [], Help)
{
    public const string SecondCurrency = "event_currency_2";

    private const int NewBoardPrice = 10, ExchangePrice = 10;

    /// <summary>Tools that help the player. Every opened package charges them, and a full charge is good for one use.</summary>
    public static readonly (string Id, int Cap, string Special, string Name, string Description)[] Powers =
    [
        (
            "shuffle_reveal_charge", 5, ShuffleBoard.Reveal,
            "Magnifying Glass", "Every find charges it. When it is full, it shows you two that are still hidden."),
        (
            "shuffle_double_charge", 7, ShuffleBoard.Double,
            "Lucky Star", "Every find charges it. When it is full, it doubles the next one."),
    ];

    public static readonly ShuffleTheme[] Boards =
    [
        new(
            "shuffle_garden", "The Garden of Surprises", "The Garden Gate Is Open",
            [
                "In this garden nobody knows what will bloom. First the buds show you what is in them, then they change places!",
                "Open the right ones, and gather blossoms for the great tree. When it is in full bloom, it bears you a grand prize.",
            ],
            ("Dewdrops", "A few of them open a bud."),
            ("Blossoms", "Enough of them bring the great tree into bloom and win its prize."),
            "Dewdrops",
            [
                ("The Buds", "Watch closely!",
                [
                    "Look at what is in the buds, then let them change places.",
                    "Click a bud to open it. Each costs a few dewdrops.",
                    "After the first one you can have new buds laid out.",
                ]),
                ("The Tree", "Bring the great tree into bloom",
                [
                    "Blossoms from the buds go to the great tree.",
                    "In full bloom it bears you the next grand prize.",
                    "Every third board is a lucky one: each find of blossoms holds one more.",
                ]),
                ("Specials", "Help for the gardener",
                [
                    "Some buds hold a surprise: the next find doubled, two buds revealed, or new buds for free.",
                    "The magnifying glass and the lucky star charge with every bud that you open.",
                    "Golden seeds can be exchanged for a gardener's chest.",
                ]),
            ],
            ("Golden Seeds", "Found in buds. Exchange them for a gardener's chest."), "Gardener's Chest"),
        new(
            "shuffle_postal", "The Mountain Post", "Parcels in the Snow",
            [
                "Snow on the pass has held up the post, and now all parcels have lost their labels! They show you what is in them, then the sorting starts.",
                "Open the right ones, and gather letters for the mail cart. When it is full, it leaves, and brings you a grand prize.",
            ],
            ("Stamps", "One opens a parcel, if you stick enough of them on."),
            ("Letters", "Enough of them fill the mail cart and win its prize."),
            "Stamps",
            [
                ("The Parcels", "Watch closely!",
                [
                    "Look at what is in the parcels, then let them be sorted.",
                    "Click a parcel to open it. Each costs a few stamps.",
                    "After the first one you can have new parcels laid out.",
                ]),
                ("The Cart", "Fill the mail cart",
                [
                    "Letters from the parcels go to the mail cart.",
                    "A full cart leaves at once, and brings you the next grand prize.",
                    "Every third board is a lucky one: each find of letters holds one more.",
                ]),
                ("Specials", "Help for the postmaster",
                [
                    "Some parcels hold a surprise: the next find doubled, two parcels revealed, or new parcels for free.",
                    "The magnifying glass and the lucky star charge with every parcel that you open.",
                    "Ribbons can be exchanged for a postmaster's chest.",
                ]),
            ],
            ("Ribbons", "Found in parcels. Exchange them for a postmaster's chest."), "Postmaster's Chest"),
    ];

    public override IEnumerable<(string Id, string Name, string Description)> MoreCurrencies =>
        [(SecondCurrency, Second.Name, Second.Description)];

    public override IEnumerable<Pool> Pools => [Pool.OfChest(ExchangeId, EventChest.Kinds[3].Contents)];

    public override IEnumerable<AbstractStaticDataComponentVO> Components => EventFile.Describe(
    [
        (
            EventFile.Chest(this, "event_currency_conversion", ExchangeId, Exchanged, 2),
            new Amounts { [SecondCurrency] = ExchangePrice }, []),
        (EventFile.Chest(this, "", BoardId, Name), new Amounts { [EventChest.Currency] = NewBoardPrice }, []),
        .. Powers.Select(power => (
            EventFile.Chest(this, "", PowerId(power.Special), power.Name), new Amounts { [power.Id] = power.Cap },
            Array.Empty<RewardVO>())),
    ]);

    private string ExchangeId => $"{Id}_exchange";

    private string BoardId => $"{Id}_board";

    public override void Begin(Turn turn)
    {
        foreach (var power in Powers)
            turn.City.Stock.Add(power.Id, -turn.City.Stock[power.Id]);
        turn.City.ShuffleBoard = new ShuffleBoard();
        turn.City.ShuffleBoard.LayOut(turn.Chance);
    }

    public override List<RewardVO>? Open(Turn turn, string chest)
    {
        var board = turn.City.ShuffleBoard;
        if (chest == ExchangeId)
        {
            Treasury.Pay(turn.City, SecondCurrency, ExchangePrice);
            return EventPlayRules.Give(turn, Pools.First().Draw(turn.Chance));
        }

        if (chest == BoardId)
        {
            if (!board.Packages.Exists(package => package.State == ShufflePackage.Collected))
                throw new RefusalException("Open one first", "Open one before you have new ones laid out.");
            Treasury.Pay(turn.City, EventChest.Currency, NewBoardPrice);
            board.LayOut(turn.Chance);
        }
        else if (Array.Find(Powers, power => chest == PowerId(power.Special)) is { Id: not null } power)
        {
            if (board.CanShuffle)
                throw new RefusalException("Shuffle first", "Shuffle them first.");
            if (power.Special == ShuffleBoard.Reveal && !board.Packages.Exists(package => package.IsSecret))
                throw new RefusalException("Nothing left to show", "You know what is in all of them. The magnifying glass stays charged.");
            if (power.Special == ShuffleBoard.Double && board.IsDouble)
                throw new RefusalException("Already doubled", "The next find is doubled already. The lucky star stays charged.");
            Treasury.Pay(turn.City, power.Id, power.Cap);
            ShuffleEvents.Apply(turn, board, power.Special);
        }
        else
        {
            return null;
        }

        // The stock is sent before the board. When the board arrives, the buttons beside it check what the player can afford.
        turn.Responses.Add(new ResponseCityResourcesServiceGetResources { ResponseData = ResourceRecords.Stock(turn.City) });
        ShuffleEvents.Tell(turn);
        return [];
    }

    private string PowerId(string special) => $"{Id}_{special}";
}
