/*
 * Builds the whole tutorial as one ordered list of steps. Create goes through the tasks in the
 * order of play, and small helpers such as Click, Talk, Build and Research turn each task into
 * steps. All of them end in Add, which names the step through TrackLog and appends it to the list.
 * The texts, positions and config ids depend on the player's race, and two positions also on a
 * feature flag. Create must run before CreateCompletion is called from elsewhere, because it
 * stores the helpers that the steps receive.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Tutorial.Hud;
using Tessary.Client.Game.Tutorial.Registry;
using Tessary.Client.Game.Tutorial.Steps;
using static Tessary.Client.Game.Tutorial.Hud.TutorialCharacterParameters;
using static Tessary.Client.Game.Tutorial.TutorialConsts;

namespace Tessary.Client.Game.Tutorial;

/// <summary>Creates the names under which the server logs the tutorial's steps. The log shows how far new players get.</summary>
public sealed class TrackLog
{
    private string resultTask = "";
    /// <summary>
    /// Runs on through all tasks and does not restart in TaskIs. A step inserted into the chain
    /// therefore shifts the logged numbers of all later steps.
    /// </summary>
    private int stepCounter;

    /// <summary>Sets the task to which all following steps belong, until the next call.</summary>
    public void TaskIs(string task) => resultTask = task;

    /// <summary>Returns the text with which a step is logged.</summary>
    /// <param name="step">The screen and the player's action, such as "TechTree -> Spend Maximum KP".</param>
    public string ProduceLog(string step) => $"[{stepCounter++}][{resultTask}] - {step}";
}

/// <summary>All that a new player does in the tutorial, from the first house to the second builder.</summary>
public sealed class TutorialChain(
    Container container, IInputController input, IOwnPlayerModelDataProvider ownPlayer, IFeatureModelDataProvider features,
    ISettingsModelDataProvider settings, IMilestoneDataProvider milestones)
{
    private readonly TrackLog trackLog = new();
    /// <summary>
    /// Create returns this very list. It is not cleared, so Create is meant to be called once for
    /// each chain; a second call would append all steps again.
    /// </summary>
    private readonly List<TutorialStep> steps = [];
    /// <summary>
    /// Set at the start of Create, before any step is made.
    /// </summary>
    private TutorialHelpers helpers = null!;

    /// <summary>Creates all steps, with their texts in the current language.</summary>
    public IReadOnlyList<TutorialStep> Create(TutorialHelpers tutorialHelpers)
    {
        helpers = tutorialHelpers;
        // Picks one side of each pair below: Get(true) returns the humans' value, Get(false) that
        // of everybody else.
        var isHuman = ownPlayer.Race == Race.Humans;
        var texts = new TutorialTexts(isHuman);
        var isNewLayout = features.IsFeatureFlagEnabled(FeatureFlag.NEW_TUTORIAL_LAYOUT);
        // Kept in a variable because the workshop is built here and later selected here for
        // production. The residence is likewise built first and selected again for its upgrade.
        var workshop = GridPositions.WorkshopBuildingPosition(isNewLayout).Get(isHuman);
        var residence = GridPositions.ResidentialBuildingPosition.Get(isHuman);

        // Must come before the steps of its task, since Add reads the task at once. The first step
        // is logged as "[0][build Residence] - CityMap -> UI -> Main -> Tap Build Menu".
        trackLog.TaskIs("build Residence");
        // The speech bubble lies low, so that the main hall stays in sight.
        TapBuildMenu(texts.Description_1, height: -270);
        Build("Select Residence", BuildingConfigIDs.ResidenceConfigId.Get(isHuman), residence);
        Talk(Left(texts.Accomplished_1));

        trackLog.TaskIs("build streets");
        TapBuildMenu(texts.Description_2);
        Build("Select Path", BuildingConfigIDs.FootpathConfigId.Get(isHuman), GridPositions.StreetPlacePosition.Get(isHuman));
        // Build covers a single position, so the further streets need a step of their own and
        // another click on Accept.
        Add("CityMap -> UI -> Main -> Place Additional Streets",
            new PlaceStreetsStep(helpers,
                input, GridPositions.AdditionalStreetPlacePositions.Get(isHuman))
            { Arrow = new(90, 225) });
        Click("CityMap -> UI -> Main -> Confirm Placement", ButtonKeys.Accept, new(120, 225));
        Talk(Left(texts.Accomplished_2));

        trackLog.TaskIs("research workshop tech");
        Research(
            texts.Description_3, texts.Accomplished_3, "Select WorkShop Technology",
            TechConfigIDs.WorkshopTechConfigId.Get(isHuman));

        trackLog.TaskIs("build Workshop");
        TapBuildMenu(texts.Description_4);
        Build("Select WorkShop", BuildingConfigIDs.WorkshopConfigId.Get(isHuman), workshop);
        Talk(Left(texts.Accomplished_4));

        trackLog.TaskIs("research culture tech");
        Research(
            texts.Description_5, texts.Accomplished_5, "Select Culture Technology",
            TechConfigIDs.CultureTechConfigId.Get(isHuman));

        trackLog.TaskIs("build Culture Building");
        TapBuildMenu(texts.Description_6);
        // The tab has to be opened between the build menu and the choice of the building, which is
        // why this task has one step more than the other building tasks.
        Click("CityMap -> UI -> BuildMenu -> Select Tab Culture", ButtonKeys.CultureTab, new(120, 90));
        // Both races use the same position here, unlike for the other buildings.
        Build("Select Culture Building", BuildingConfigIDs.CultureConfigId.Get(isHuman), GridPositions.CultureBuildingPosition);
        Talk(Left(texts.Accomplished_6));

        trackLog.TaskIs("produce supplies");
        Add("CityMap -> Screen -> Select Workshop", new ClickCityEntityStep(helpers, workshop)
        {
            GameState = GameStateId.City,
            Character = Right(texts.Description_7),
            Arrow = new(150, 45),
        });
        // Not executed, like the info tab of the worker hut further down, but it still takes a
        // number in the log.
        Add("CityMap -> UI -> Building -> Tap Production Menu",
            new ClickButtonStep(helpers, ButtonKeys.Produce) { ShouldBeExecuted = false });
        // The card is identified by its product, so the step is also told to look among the
        // production card buttons.
        Add("CityMap -> UI -> Building -> Start Production",
            new ClickButtonStep(helpers, ProductionCards.Supplies,
                TutorialRegistry.ProductionCardButtons)
            { Arrow = new(125, 135) });
        Talk(Right(texts.Accomplished_7));

        trackLog.TaskIs("move worker hut");
        Click("CityMap -> UI -> Main -> Enter Move Mode", ButtonKeys.Move, new(140, -45), Left(texts.Description_8));
        // The start depends on layout and race, but the target is the same for everybody. The
        // premium builder task later selects the hut at that target, so this move has to come
        // first.
        var hut = GridPositions.WorkerHutBeforeMovePosition(isNewLayout).Get(isHuman);
        Add("CityMap -> Screen -> Drag Building",
            new MoveEntityStep(helpers, hut, GridPositions.WorkerHutBuildingPosition)
            {
                Arrow = new(120, 225),
            });
        Click("CityMap -> UI -> Main -> Exit Move Mode", ButtonKeys.ExitMode, new(140, -45));
        Talk(Right(texts.Accomplished_8));

        trackLog.TaskIs("upgrade residence");
        Add("CityMap -> Screen -> Select Residence", new ClickCityEntityStep(helpers, residence)
        {
            Character = Right(texts.Description_9),
            Arrow = new(150, 45),
        });
        Click("CityMap -> UI -> Building -> Tap Upgrade Menu", ButtonKeys.ResidentialUpgrade, new(120, 90));
        Click("CityMap -> UI -> Building -> Start Upgrade", ButtonKeys.UpgradeBuilding, new(285, 0));
        Talk(Right(texts.Accomplished_9));

        trackLog.TaskIs("solve first encounter");
        Click("CityMap -> UI -> Main -> Enter World Map", ButtonKeys.WorldMap, new(140, 225), Right(texts.Description_10));
        var province = WorldMapCoordinates.WorldMapCoordinate;
        // The same province is clicked twice: here it need not be scouted yet, and after the click
        // on ScoutConfirm the second step demands that it is.
        Add("WorldMap -> Province -> Screen -> Select", new ClickProvinceStep(helpers, province, mustBeScouted: false)
        {
            GameState = GameStateId.WorldMap,
            Arrow = new(170, 45),
        });
        Click("WorldMap -> Province -> Screen -> Scout", ButtonKeys.ScoutConfirm, new(160, 45));
        // The speech bubbles lie low, so that the scouted province stays in sight.
        Talk(Right(texts.Accomplished_10, height: -270));
        Add("WorldMap -> Province -> Screen -> Enter", new ClickProvinceStep(helpers, province, mustBeScouted: true)
        {
            Character = Left(texts.Description_11, height: -270),
            Arrow = new(110, 225),
        });
        Add("WorldMap -> Province -> Encounter -> Screen -> Select", new ClickEncounterStep(helpers, encounterIndex: 0)
        {
            IsRound = true,
            Arrow = new(110, 135),
        });
        Click("WorldMap -> Province -> Encounter -> Screen -> Negotiate", ButtonKeys.EncounterNegotiation, new(150, -45));
        Click("WorldMap -> Province -> Encounter -> Screen -> Accept Reward", ButtonKeys.RewardScreenAccept, new(215, 180));
        Talk(Right(texts.Accomplished_11));
        // Two clicks lead back, first from the province to the world map and then to the city,
        // where the next task starts.
        Click("WorldMap -> Province -> UI -> Tap BackButton", ButtonKeys.ProvinceBack, new(140, 225));
        Click("WorldMap -> UI -> Tap BackButton", ButtonKeys.BackToCity, new(140, 225));

        trackLog.TaskIs("get new premium builder");
        Add("CityMap -> Screen -> Select WorkerHut", new ClickCityEntityStep(helpers, GridPositions.WorkerHutBuildingPosition)
        {
            GameState = GameStateId.City,
            Character = Left(texts.Description_12),
            Arrow = new(150, 135),
        });
        // The window already opens on its info tab. So this step is not executed, but only logged on the server.
        Add(
            "CityMap -> UI -> Building -> Tap Info Menu",
            new ClickButtonStep(helpers, ButtonKeys.WorkerHutInfo) { ShouldBeExecuted = false });
        Click("CityMap -> UI -> Building -> Purchase Worker", ButtonKeys.WorkerHutUpgrade, new(140, 225));
        // The setting is read while the chain is created, not when the player gets here. If no
        // confirmation is to be shown, the step stays in the list but is not executed.
        Add("Dialog Overlay -> Accept Premium Dialog", new ClickButtonStep(helpers, ButtonKeys.PremiumConfirmationAccept)
        {
            ShouldBeExecuted = settings.ShouldShowDiamondConfirmation(),
            Arrow = new(160, 225),
        });
        Talk(Right(texts.Accomplished_12));

        trackLog.TaskIs("offboard tutorial");
        // The completion comes before the last two steps, so the milestone click and the closing
        // speech take place after the tutorial has been completed with the server.
        Add("Other -> WaitForServer", CreateCompletion());
        // The condition is passed as a function, so that it can be evaluated when the step runs.
        // This matters because the milestones may differ from those known while the chain was
        // created.
        Add("CityMap -> UI -> Main -> SelectMilestone",
            new ConditionalClickStep(helpers, () => milestones.HasMilestone, ButtonKeys.QuestPanelHandle, ButtonKeys.MilestoneHud)
            {
                Character = Right(texts.Description_13),
                Arrow = new(230, 180),
            });
        // Lowers the speech bubble, so that it does not cover the buttons of the open window.
        Talk(Right(texts.Accomplished_13, height: -495));
        return steps;
    }

    /// <summary>Creates the step that ends the tutorial and loads the player's city from the server.</summary>
    public CompletedTutorialRequestStep CreateCompletion() => container.Create<CompletedTutorialRequestStep>(helpers);

    /// <summary>
    /// The only way into the list. Each call uses up one log number, so the order of the calls is
    /// both the order of play and the order in the log.
    /// </summary>
    private void Add(string path, TutorialStep step)
    {
        step.TrackingName = trackLog.ProduceLog(path);
        steps.Add(step);
    }

    /// <summary>
    /// Without a character the step shows only its arrow, which suits the clicks in the middle of a
    /// task.
    /// </summary>
    private void Click(string path, string key, TutorialArrowParameters arrow, TutorialCharacterParameters? character = null) =>
        Add(path, new ClickButtonStep(helpers, key) { Arrow = arrow, Character = character });

    /// <summary>Adds a step in which a character speaks, until the player clicks anywhere.</summary>
    private void Talk(TutorialCharacterParameters speech) => Add(
        "Dialog Overlay -> Tap QuestGiver Dialog", new ClickButtonStep(helpers, ButtonKeys.FullScreen) { Character = speech });

    /// <summary>
    /// Opens each building task. A negative height lowers the speech bubble, as with -270 for the
    /// first house.
    /// </summary>
    private void TapBuildMenu(string text, float height = 0) => Add(
        "CityMap -> UI -> Main -> Tap Build Menu", new ClickButtonStep(helpers, ButtonKeys.Build)
        {
            GameState = GameStateId.City,
            Character = Left(text, height),
            Arrow = new(140, -45),
        });

    /// <summary>
    /// Adds two steps: the choice in the open build menu, found by the building's config id, and
    /// the confirmation, which is tied to the given position. The build menu must have been opened
    /// by an earlier step.
    /// </summary>
    private void Build(string choice, string configId, GridPosition position)
    {
        Add($"CityMap -> UI -> BuildMenu -> {choice}",
            new ClickButtonStep(helpers, configId, TutorialRegistry.BuildingSlotsBuyButtons) { Arrow = new(190, 190) });
        Add("CityMap -> UI -> Main -> Confirm Placement",
            new ClickButtonForPlacementEntityStep(helpers, ButtonKeys.Accept, position) { Arrow = new(120, 225) });
    }

    /// <summary>
    /// Adds seven steps that start and end in the city, so that a building task can follow
    /// directly. For the workshop technology they get the numbers 10 to 16, after the ten steps for
    /// the residence and the streets.
    /// </summary>
    private void Research(string description, string accomplished, string choice, string technologyId)
    {
        Click("CityMap -> UI -> Main -> Tap Research Menu", ButtonKeys.TechTree, new(140, 225), Right(description));
        Add($"TechTree -> {choice}", new ClickButtonStep(helpers, technologyId, TutorialRegistry.TechnologyViewButtons)
        {
            GameState = GameStateId.TechTree,
            IsRound = true,
            Arrow = new(200, 45),
        });
        // The knowledge points have to be spent before the research can be finished, and the
        // reward covers the tree until it is accepted.
        Click("TechTree -> Spend Maximum KP", ButtonKeys.SpendMaxKp, new(150, -45));
        Click("TechTree -> Finish Research", ButtonKeys.FinishResearch, new(120, 90));
        Click("TechTree -> Accept Reward", ButtonKeys.RewardScreenAccept, new(215, 180));
        Talk(Right(accomplished));
        Click("TechTree -> Tap BackButton", ButtonKeys.BackToCity, new(140, 225));
    }
}
