namespace Tessary.World.Features;

/// <summary>The names and texts of a currency event, in which players earn and spend a special currency.</summary>
/// <param name="Id">The event's subtype.</param>
/// <param name="Chests">The names of the event's chests, cheapest first. Empty for an event that is played on a board.</param>
internal record Theme(
    string Id, string Name, string Greeting, string[] Instructions, string Prompt, (string Name, string Description) Currency,
    (string Name, string Description) Payback, string Shop, string[] Chests,
    (string Title, string Headline, string[] Steps)[] Help)
{
    /// <summary>Events that take place on a theatre's stage.</summary>
    public static readonly Theme[] Stages =
    [
        new(
            "theater_zodiac", "The Night of Stars", "The Night of Stars Begins",
            [
                "For one week the sky stands so close that you can touch it. Buy chests for festival tokens, and light a star with each.",
                "Every constellation that shines in full brings you a grand prize.",
            ],
            "Open a chest to light your first star!", ("Festival Tokens", "They open the chests of the Night of Stars."),
            ("Stars", "Light all stars of a constellation to win its prize."), "Festival Tokens",
            ["Stargazer's Box", "Comet Casket", "Moonlight Chest", "Chest of the Twins", "Chest of the Great Bear"],
            [
                ("Chests", "Three chests wait for you",
                [
                    "You earn what a chest costs with the quests of the event, which go on every day, and with the treasures around your city.",
                    "What is inside is left to chance. Click a chest's sign to see what may be in it.",
                    "When you have opened one, the stars send you three others.",
                ]),
                ("Stars", "Light the constellation",
                [
                    "Every chest lights as many stars as its sign says.",
                    "A constellation that shines in full wins you the prize that you see beside it.",
                    "Then the next one rises, with the next prize.",
                ]),
                ("Daily Exclusive", "Something special each day",
                [
                    "Each day has an exclusive reward of its own, which every chest may hold.",
                    "You would rather have another? Exchange it: one charge for that comes with each new day.",
                ]),
            ]),
        new(
            "carnival_xx", "Carnival of Lanterns", "The Carnival of Lanterns",
            [
                "At dusk the whole town hangs up its lanterns. Buy chests for festival tokens, and light a lantern with each.",
                "Every garland that glows from end to end wins you a prize. Claim it whenever you like.",
            ],
            "Open a chest to light your first lantern!", ("Festival Tokens", "They open the chests of the carnival."),
            ("Lanterns", "Light all lanterns of a garland to win its prize."), "Festival Tokens",
            ["Jester's Box", "Dancer's Casket", "Masked Chest", "Chest of the Juggler", "Chest of the Carnival King"],
            [
                ("Chests", "Three chests wait for you",
                [
                    "You earn what a chest costs with the quests of the event, which go on every day, and with the treasures around your city.",
                    "What is inside is left to chance. Click a chest's sign to see what may be in it.",
                    "When you have opened one, the jester brings you three others.",
                ]),
                ("Lanterns", "Light the garland",
                [
                    "Every chest lights as many lanterns as its sign says.",
                    "A garland that glows from end to end wins you the next prize. It waits beside the stage until you claim it.",
                    "Then the next one goes up, with the next prize.",
                ]),
                ("Daily Exclusive", "Something special each day",
                [
                    "Each day has an exclusive reward of its own, which every chest may hold.",
                    "You would rather have another? Exchange it: one charge for that comes with each new day.",
                ]),
            ])
        {
            HasPrizeChests = false,
        },
    ];

    private static readonly Lazy<Theme[]> Everywhere = new(() => [.. Feature.All.SelectMany(feature => feature.AddedThemes)]);

    public static IReadOnlyList<Theme> All => Everywhere.Value;

    /// <summary>
    /// Whether this event has the prizes in <see cref="EventChest.Prizes"/>, which players win by collecting points. The prizes
    /// in <see cref="RoyalPass"/> are part of every event.
    /// </summary>
    public bool HasPrizeChests { get; init; } = true;

    /// <summary>The growing building that players win. Ignored if a <see cref="BuildingSet"/> is named after the event.</summary>
    public string EvolvingBuilding { get; init; } = "FamilyHouse";

    /// <summary>
    /// The parts of the event's static file that only this theme has, such as its board and the chests around it.
    /// </summary>
    public virtual IEnumerable<AbstractStaticDataComponentVO> Components => [];

    /// <summary>More currencies of the event, besides <see cref="Currency"/> and <see cref="Payback"/>.</summary>
    public virtual IEnumerable<(string Id, string Name, string Description)> MoreCurrencies => [];

    /// <summary>The title of the shop that sells tools for tokens.</summary>
    public virtual string? ToolShop => null;

    /// <summary>The random contents of the chests that only this theme has.</summary>
    public virtual IEnumerable<Pool> Pools => [];

    public static Theme? Find(string id) => All.FirstOrDefault(theme => theme.Id == id);

    /// <summary>Called when the event begins for a player. Lays out a new board if the event has one.</summary>
    public virtual void Begin(Turn turn)
    {
    }

    /// <summary>Returns the rewards that the player has left on the board when the event ends.</summary>
    public virtual IEnumerable<Reward> LeftOnBoard(Turn turn) => [];

    /// <summary>Opens a chest that only this theme has, for its price. Returns null if there is no such chest.</summary>
    public virtual List<RewardVO>? Open(Turn turn, string chest) => null;
}
