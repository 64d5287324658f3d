namespace Tessary.World.Features;

internal static class MergeThemeTable
{
    private static readonly (string Title, string Headline, string[] Steps)[] GameHelp =
    [
        ("Merge", "Two make something better",
        [
            "Buy pieces with Dwarven Coins. You get the coins from the quests of the event, and some as a gift every day.",
            "Drag a piece onto another that is just the same: the two become the next piece of their chain.",
            "Is the board full? Merge, trade, or drag something into the barrel.",
        ]),
        ("Trade", "Every dwarf wants something",
        [
            "Each dwarf shows you which pieces he wants. When all of them lie on the board, hand them over.",
            "Every trade brings a reward, and toasts for the next grand prize.",
            "You don't like an offer? Decline it, and a new dwarf comes after a while.",
        ]),
        ("Lucky Draw", "The dwarves' own chest",
        [
            "Some dwarves pay with a Lucky Draw card. It opens the chest beside the board.",
            "Inside is a fine piece, or something for your city.",
        ]),
    ];

    private static readonly (string Title, string Headline, string[] Steps)[] KitchenHelp =
    [
        ("Cook", "Two make something better",
        [
            "Order dishes with ingredients. You get them from the quests of the event, and some as a gift every day.",
            "Drag a dish onto another that is just the same: the two become the next dish of their chain.",
            "Is the table full? Merge, serve, or drag something into the bin.",
        ]),
        ("Serve", "Every guest is hungry",
        [
            "Each guest shows you which dishes they want. When all of them are on the table, serve them.",
            "Every happy guest leaves a reward, and compliments for the next grand prize.",
            "You don't like an order? Decline it, and a new guest comes after a while.",
        ]),
        ("Flavor Loot", "The parcel beside the table",
        [
            "Some guests pay with Flavor Loot. It opens the parcel beside the table.",
            "Inside is a fine dish, or something for your city.",
        ]),
    ];

    public static readonly MergeTheme[] All =
    [
        new(
            "merge_dwarvengame", "The Dwarven Game", "The Dwarves Have Come to Play",
            [
                "They have brought a board, a barrel and a great hunger for bargains. Merge equal pieces until they are fine enough to trade!",
                "Every trade brings you closer to a grand prize.",
            ],
            ("Dwarven Coins", "They buy you pieces for the game of the dwarves."),
            ("Toasts", "The dwarves drink one to every trade."),
            ("Lucky Draw Cards", "Each opens the dwarves' own chest once."),
            GameHelp,
            [
                new("gem", "The Gem Hoard", "What the mountain gives to those who ask with a pickaxe.",
                    "Pebbles", "Raw Crystal", "Cut Emerald", "Blue Diamond", "Three Brothers", "Crown of the Deep"),
                new("forge", "The Forge", "Hit it until it is beautiful.",
                    "Copper Ore", "Copper Bars", "Smith's Hammer", "Travel Anvil", "Double Axe", "Helmet of the Captain"),
                new("luck", "The Long Evening", "Everything a dwarf needs between supper and sunrise.",
                    "Lonely Pawn", "Honest Dice", "Rune of Fortune", "Drinking Horn", "Heroic Tankard", "Victor's Goblet"),
            ],
            [
                new("merge_dwarvengame_mine", "The Mine", "Brings up pieces of the Gem Hoard.", 0),
                new("merge_dwarvengame_smithy", "The Smithy", "Turns out pieces of the Forge.", 1),
                new("merge_dwarvengame_tavern", "The Tavern", "Serves pieces of the Long Evening.", 2),
            ],
            ["Borin of the Third Shaft", "Captain Hilda's Brother", "Old Grumbold", "Merry Fundin", "King Under the Table"],
            ("Lucky Draw", "Holds a fine piece for the board, or something even better.")),
        new(
            "merge_kitchen", "The Great Kitchen", "The Kitchen Is Open",
            [
                "The whole town is hungry, and my helpers have run away with a circus. Merge what you have until it becomes a dish!",
                "Every guest who leaves happy brings you closer to a grand prize.",
            ],
            ("Ingredients", "Everything in the Great Kitchen begins with them."),
            ("Compliments", "The guests send them to the chef."),
            ("Flavor Loot", "A pinch of it opens the parcel beside the table."),
            KitchenHelp,
            [
                new("bakery", "The Bakery", "It smells of butter as far as the town gate.",
                    "Bag of Flour", "Little Loaf", "Pretzel", "Bread Basket", "Cherry Pie", "Festival Cake"),
                new("garden", "The Kitchen Garden", "Green things, and what they are good for.",
                    "Seedling", "Proud Carrot", "Mushrooms", "Harvest Basket", "Bubbling Stew", "Covered Surprise"),
                new("cellar", "The Cellar", "Cool, dark and full of sweet secrets.",
                    "Cherry", "Cherry Jam", "Jug of Juice", "Cider", "Keg of Punch", "Silver Goblet"),
            ],
            [
                new("merge_kitchen_oven", "The Oven", "Bakes what belongs to the Bakery.", 0),
                new("merge_kitchen_market", "The Market Basket", "Full of things from the Kitchen Garden.", 1),
                new("merge_kitchen_larder", "The Larder", "Keeps what belongs to the Cellar.", 2),
            ],
            ["The Hungry General", "The Lady from the Market", "Wonky Walter", "The Herald", "The Storyteller"],
            ("Flavor Loot", "Holds a fine dish for the table, or something even better."))
        {
            EvolvingBuilding = "Tortoise",
        },
    ];
}
