namespace Tessary.World.Features;

/// <summary>
/// The themes of three events. These events have the prizes in <see cref="RoyalPass"/>, but not those in
/// <see cref="EventChest.Prizes"/>.
/// </summary>
internal static class Journeys
{
    private static readonly (string, string, string[]) Exclusive = (
        "Daily Exclusive", "Something special each day",
        [
            "Each day has an exclusive reward of its own, which every chest may hold.",
            "You would rather have another? Exchange it: one charge for that comes with each new day.",
        ]);

    private static readonly (string, string, string[]) Prizes = (
        "Prizes", "Two rows of prizes",
        [
            "Everything you gather brings the next prize closer. Fetch it from the list of prizes whenever you like.",
            "The royal prizes lie there too. They are for those who have bought the pass.",
        ]);

    public static readonly Theme[] All =
    [
        new(
            "theater_easter", "The Meadow Play", "Curtain Up for the Meadow Play",
            [
                "The guests are queuing for the meadow play, and each of them wants an egg first.",
                "Open chests to find eggs. When everybody has theirs, the play begins and a prize is yours.",
            ],
            "Open a chest to find an egg for the first guest!", ("Meadow Tokens", "They open the chests of the Meadow Play."),
            ("Eggs", "One for each guest who waits. When all have theirs, you win a prize."), "Meadow Tokens",
            ["Meadow Box", "Blossom Box", "Rain Cloud Chest", "Sunshine Chest", "Chest of the Old Hare"],
            [
                ("Chests", "Three chests wait for you",
                [
                    "You earn what a chest costs with the quests of the event, which go on every day, and with the treasures around your city.",
                    "What is inside is left to chance. Click a chest's sign to see what may be in it.",
                    "Every chest holds as many eggs as its sign says, and the guests go in one by one.",
                ]),
                Prizes,
                Exclusive,
            ])
        {
            HasPrizeChests = false,
        },
        new(
            "scroll_aquatic", "Down to the Reef", "A Dive to the Reef",
            [
                "An old turtle knows the way to the great shell. It swims from chest to chest, and you choose the chest.",
                "Each time it reaches the shell, a prize is yours, and the dive begins anew.",
            ],
            "Choose a chest and the turtle swims to it!", ("Shell Coins", "They open the chests of the reef."),
            ("Pearls", "Each brings the turtle closer to the great shell."), "Shell Coins",
            ["Driftwood Chest", "Diver's Chest", "Chest of the Sunken Queen"],
            [
                ("Chests", "The turtle swims ahead",
                [
                    "You earn what a chest costs with the quests of the event, which go on every day, and with the treasures around your city.",
                    "The dearer a chest, the further ahead it lies. The turtle swims to the one that you open.",
                    "At the great shell a prize waits for you.",
                ]),
                Prizes,
                Exclusive,
            ])
        {
            HasPrizeChests = false,
        },
        new(
            "scroll_sorcerers", "The Sorcerers' Wood", "Lost in the Sorcerers' Wood",
            [
                "A spell has gone wrong, and now the sorcerers' best pupil is a frog. Only the gate in the wood can undo it.",
                "Open chests and he leaps from one to the next. At the gate a prize is yours.",
            ],
            "Choose a chest and the frog leaps to it!", ("Rune Coins", "They open the chests in the Sorcerers' Wood."),
            ("Stardust", "Each grain brings the frog closer to the gate."), "Rune Coins",
            ["Mossy Chest", "Chest of Whispers", "Midnight Chest"],
            [
                ("Chests", "The frog leaps ahead",
                [
                    "You earn what a chest costs with the quests of the event, which go on every day, and with the treasures around your city.",
                    "The dearer a chest, the further ahead it lies. The frog leaps to the one that you open.",
                    "At the gate a prize waits for you. The spell holds, though, so he has to start over.",
                ]),
                Prizes,
                Exclusive,
            ])
        {
            EvolvingBuilding = "Tortoise",
            HasPrizeChests = false,
        },
    ];
}
