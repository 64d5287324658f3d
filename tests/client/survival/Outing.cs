/*
 * Lists, as data, the trips through the client that a test player can make. An outing holds the
 * names of the controls to follow in order, and optionally an event it needs, controls to keep
 * clicking and a preparation of the world. Secluded is filtered from All and shares its instances,
 * while Sociable makes plain ones of its own, without habits or preparation. ComeFar and
 * ReachTheTop are such preparations: they change the state of the turn directly, and do nothing if
 * no fitting adventure or climb is under way.
 */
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
    /// <summary>
    /// Must stay above Secluded, which is filled from it when the static fields are initialised in
    /// order. Each currency event adds one outing, and these differ only in Event. Records compare
    /// arrays by reference, so new("rank") here does not equal new("rank") in Sociable.
    /// </summary>
    public static readonly Outing[] All =
    [
        new("WorldMap", "Tournament") { Habits = [
            "ProvinceCell", "fightButton", "negotiateButton", "DeploySlotView", "okButton", "ChestButton"] },
        new("spireButton", "SpireMapPointEncounterView", "diplomacyButton")
        {
            Habits = ["DiplomacyOptionSlotView", "submitButton", "addTurnButton", "chestButton", "SpireMapPointEncounterView",
                "diplomacyButton"],
        },
        new("spireButton", "SpireMapPointEncounterView", "fightButton")
        {
            Habits = ["DeploySlotView", "fightButton", "okButton", "chestButton", "SpireMapPointEncounterView",
                "backToCityButton"],
            Beforehand = ReachTheTop,
        },
        new("FellowshipAdventureButton")
        {
            IsSecluded = true,
            Habits = ["WaypointView", "WaypointView", "spendButton", "maxButton", "confirmButton", "claimButton", "collectButton",
                "accept"],
            Beforehand = ComeFar,
        },
        new("WorldMap")
        {
            Habits = ["timerButton", "confirmButton", "GoodsEncounterButton", "fightButton", "negotiateButton", "DeploySlotView",
                "okButton"],
        },
        .. WorldOptions.CurrencyEvents.Select(subType => new Outing("EventHUDBanner")
        {
            Event = subType,
            Habits =
            [
                "RotatingEventChestView", "ScrollingEventChestView", "generateButton", "MergeCellView", "completeButton",
                "TileEventCellMediator", "TileEventToolDragHandler", "ShuffleEventPackageMediator", "shuffleButton",
                "activatePowerButton",
                "collectButton", "skipButton",
            ],
        }),
        new("ChallengeEvent"), new("ownBanner"), new("rank"), new("craftingButton"),
        new("ancientWondersButton")
        {
            IsSecluded = true,
            Habits =
            [
                "frontSideButton", "frontSideButton", "insertRuneButton", "useBrokenShardsButton", "spendOneKpButton",
                    "spendMaxKpButton",
                "spendRuneShardButton", "openAwKpPopupButton", "upgradeButton", "buttonFrontside",
            ],
        },
        new("ownBanner", "wonderButton", "selectButton")
        {
            IsSecluded = true,
            Habits = ["spendOneKpButton", "spendMaxKpButton", "spendRuneShardButton", "wonderButton",
                "selectButton", "contributionButton"],
        },
        new("inventoryButton"), new("traderButton"), new("techTreeButton"), new("messageButton"),
        new("LeftSidePanel"), new("namePlate"), new("premium"), new("buildButton"),
        new("settingsButton", "SettingsAccount_content") { Habits = [
            "chooseName", "changeEmail", "playerNameNotification", "InputField", "confirmButton"] },
        new("@portal")
        {
            IsSecluded = true,
            Habits = ["ProducePortalSlotView", "produceButton", "premiumButton", "instantFinishButton",
                "discardProductionButton"],
        },
        new("@military") { Habits = ["TrainUnitsSlotView", "produceButton", "instantFinishButton"] },
        new("@academy", "MagicAcademyCauldron_content", "CauldronTabMediator")
        {
            IsSecluded = true,
            Habits =
            [
                "addButton", "addButton", "brewButton", "drinkButton", "drinkNextButton", "applyNewButton", "finishButton",
                "convertButton", "upgradeButton",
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

    /// <summary>Where chance alone seldom leads, so that every player goes there now and then.</summary>
    public static readonly Outing[] Secluded = Array.FindAll(All, outing => outing.IsSecluded);

    /// <summary>Where others are met.</summary>
    public static readonly Outing[] Sociable =
    [
        new("ownBanner"), new("messageButton"), new("traderButton"), new("rank"), new("FellowshipAdventureButton"),
            new("WorldMap"),
    ];

    /// <summary>The currency event that must be on, if any.</summary>
    public string? Event { get; init; }

    /// <summary>
    /// Read once, when Secluded is built; the outing stays in All as well.
    /// </summary>
    public bool IsSecluded { get; init; }

    /// <summary>Controls that are worth a click again and again once there.</summary>
    public string[] Habits { get; init; } = [];

    /// <summary>What the world does for it first.</summary>
    public Action<Turn>? Beforehand { get; init; }

    /// <summary>
    /// The text a record makes by itself would show Way only as an array type. This gives
    /// "spireButton &gt; SpireMapPointEncounterView &gt; fightButton" instead. Event is left out,
    /// so all outings to currency events read the same.
    /// </summary>
    public override string ToString() => string.Join(" > ", Way);

    /// <summary>Leaves a bit to do for whoever comes, on the way and in the quests that pay for it.</summary>
    private static void ComeFar(Turn turn)
    {
        // Past this line there is a running adventure with a stage that is not done, and stand is
        // set.
        if (Adventures.Running(turn) is null || Adventures.StandOf(turn) is not { IsStageDone: false } stand)
            return;
        foreach (var place in Adventures.PlacesOf(stand).Where(stand.IsOpen))
        {
            // Fills each chest of an open place up to one short of its amount, in the player's
            // name. With an amount of 10 and 4 inside, 10 - 1 - 4 = 5 are put in, which makes 9. A
            // chest that lacks one or nothing is passed over, so no amount put in is ever zero or
            // negative.
            foreach (var chest in stand.ChestsOf(place).Where(chest => stand.In(chest) < chest.Amount - 1))
                Adventures.Put(stand, place, chest, turn.PlayerId, chest.Amount - 1 - stand.In(chest));
        }

        // Here nothing is held back: the first goal of each adventure quest is met in full.
        // Further goals stay as they are, and a quest of this kind needs at least one.
        foreach (var quest in turn.City.Quests.Where(quest => quest.Kind is AdventureQuests))
            quest.Counts[0] = quest.Goals[0].Amount;
    }

    /// <summary>
    /// Moves only a climb that is available and not done, since one in another state would be torn
    /// out of what it is doing. Level, point and wins are set together so that they describe the
    /// same position in the tower.
    /// </summary>
    private static void ReachTheTop(Turn turn)
    {
        if (turn.City.Climb is { IsDone: false, State: SpireClimb.Available } climb)
            (climb.Level, climb.Point, climb.Won) = (SpireTower.Levels, 19, 47);
    }
}
