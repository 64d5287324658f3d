/*
 * Shows the city button of the running fellowship adventure and, in a separate view, its stage.
 * The mediator only instantiates the button, which looks up its event in OnStart, starts the
 * countdown and opens the adventure's game state on a click. The stage view depends on neither of
 * them: it reads the difficulty itself on start and after each overview update.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships.Adventures;

namespace Tessary.Client.Game.Hud.Events;

public sealed class FellowshipAdventureHudMediator : AbstractEventHUDMediator
{
    [Wired] private readonly Template buttonTemplate = null!;

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;

    protected override bool ShouldShowHudElement() => adventure.IsActive();

    protected override Node? CreateHudElement(Node container) => Container.Instantiate(buttonTemplate, container);
}

/// <summary>Opens the running fellowship adventure. The button shows the remaining time.</summary>
public sealed class FellowshipAdventureButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly CountDownText countdown = null!;

    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;
    [Inject] private readonly OpenGameStateCommand openGameState = null!;

    protected override void OnStart()
    {
        // The mediator asks the adventure provider, but the button asks the seasonal events; if
        // they hold no active adventure, there is no time to show and the button removes itself.
        if (events.GetActiveSeasonalEventByType(SeasonalEventType.FELLOWSHIP_ADVENTURE) is not { } running)
        {
            Node.Destroy();
            return;
        }

        button.Clicked += () => openGameState.Execute(GameStateId.FellowshipAdventure);
        countdown.StartTimer(running.RemainingTime, countdownTimerFinished: () => Node.Destroy());
    }
}

/// <summary>Shows the current stage of the fellowship adventure.</summary>
public sealed class FellowshipAdventureDifficultyView : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// Ordered by stage: the first node stands for difficulty 1.
    /// </summary>
    [Wired] private readonly Node[] levels = [];

    [Inject] private readonly IFellowshipAdventureDataProvider adventure = null!;

    protected override void OnStart() => Setup();

    [Inject]
    private void Listen(FellowshipAdventureOverviewUpdatedSignal overviewUpdated) => Subscribe(overviewUpdated, Setup);

    private void Setup()
    {
        // With difficulty 2 only the node at index 1 is active; with 0 or a number beyond the
        // array, none is.
        foreach (var (index, level) in levels.Index())
            level.SetActive(index + 1 == adventure.Difficulty);
    }
}
