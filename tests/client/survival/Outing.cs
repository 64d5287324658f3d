using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// A place worth a visit, by the controls that lead there from the city: each by its own name or its component's, a tab by its
/// content, and a building by its type after an @.
/// </summary>
internal sealed record Outing(params string[] Way)
{
    public static readonly Outing[] All =
    [
        new("WorldMap", "Tournament") { Habits = ["ProvinceCell", "fightButton", "negotiateButton", "DeploySlotView", "okButton", "ChestButton"] },
        new("spireButton", "SpireMapPointEncounterView", "diplomacyButton")
        {
            Habits = ["DiplomacyOptionSlotView", "submitButton", "addTurnButton", "chestButton", "SpireMapPointEncounterView", "diplomacyButton"],
        },
        new("spireButton", "SpireMapPointEncounterView", "fightButton")
        {
            Habits = ["DeploySlotView", "fightButton", "okButton", "chestButton", "SpireMapPointEncounterView", "backToCityButton"],
            Beforehand = ReachTheTop,
        },
        new("FellowshipAdventureButton"),
        new("WorldMap")
        {
            Habits = ["timerButton", "confirmButton", "GoodsEncounterButton", "fightButton", "negotiateButton", "DeploySlotView", "okButton"],
        },
        .. WorldOptions.CurrencyEvents.Select(subType => new Outing("EventHUDBanner")
        {
            Event = subType,
            Habits =
            [
                "RotatingEventChestView", "ScrollingEventChestView", "generateButton", "MergeCellView", "completeButton",
                "TileEventCellMediator", "TileEventToolDragHandler", "ShuffleEventPackageMediator", "shuffleButton", "activatePowerButton",
                "collectButton", "skipButton",
            ],
        }),
        new("ChallengeEvent"), new("ownBanner"), new("rank"), new("ancientWondersButton"), new("craftingButton"),
        new("inventoryButton"), new("traderButton"), new("techTreeButton"), new("messageButton"),
        new("LeftSidePanel"), new("namePlate"), new("premium"), new("buildButton"),
        new("settingsButton", "SettingsAccount_content") { Habits = ["chooseName", "changeEmail", "playerNameNotification", "InputField", "confirmButton"] },
        new("@academy", "MagicAcademyCauldron_content", "openBrewingCauldronWindowButton")
        {
            Habits =
            [
                "addButton", "addButton", "brewButton", "drinkButton", "drinkNextButton", "applyNewButton", "finishButton",
                "openStudyingCauldronWindowButton", "convertButton", "upgradeButton",
            ],
        },
        new("@trader", "Merchant_content")
        {
            Habits =
            [
                "hireResourceCostButton", "tradeButton", "offerSlot", "demandSlot", "GoodsButtonComponent", "confirmButton",
                "timeReductionPremiumButton",
            ],
        },
    ];

    /// <summary>Where others are met.</summary>
    public static readonly Outing[] Sociable =
    [
        new("ownBanner"), new("messageButton"), new("traderButton"), new("rank"), new("FellowshipAdventureButton"), new("WorldMap"),
    ];

    /// <summary>The currency event that must be on, if any.</summary>
    public string? Event { get; init; }

    /// <summary>Controls that are worth a click again and again once there.</summary>
    public string[] Habits { get; init; } = [];

    /// <summary>What the world does for it first.</summary>
    public Action<Turn>? Beforehand { get; init; }

    public override string ToString() => string.Join(" > ", Way);

    private static void ReachTheTop(Turn turn)
    {
        if (turn.City.Climb is { IsDone: false, State: SpireClimb.Available } climb)
            (climb.Level, climb.Point, climb.Won) = (SpireTower.Levels, 19, 47);
    }
}
