/*
 * Holds the common course of an event's intro window; subclasses supply the character, the event
 * type and what opening the event means. Showing the data sets the headline and the character and
 * executes the command that starts the event. A click on the main button then opens the event at
 * once if it is running, or otherwise waits for event updates until it is. The window closes after
 * that, or when a currency event finishes.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Events.Intros;

/// <summary>
/// Announces a new event, such as a tournament. After a click on the button, the event opens as soon as it is running.
/// </summary>
public abstract class AbstractEventIntroDialogContent : AbstractContent<ISeasonalEvent>
{
    [Wired] private readonly ButtonComponent openEventButton = null!;
    [Wired] private readonly ButtonComponent? openEventHelpButton;
    [Wired] private readonly Text eventNameText = null!;

    [Inject] private readonly IEventIntroModelDataProvider intros = null!;
    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;
    [Inject] private readonly ICharacterView characterView = null!;
    [Inject] private readonly StartSeasonalEventCommand startEvent = null!;
    [Inject] private readonly SeasonalEventsUpdatedSignal eventsUpdated = null!;

    protected override void SetupUI()
    {
        openEventButton.OverwriteOnClickListener(OnOpenEvent);
        openEventHelpButton?.OverwriteOnClickListener(OnOpenEventHelp);
    }

    protected override void UpdateUIWithData(ISeasonalEvent data)
    {
        // Without intro data the name text keeps what it had.
        if (intros.GetEventIntroData(data.Type, data.SubType) is { } intro)
            eventNameText.Text = intro.Headline;
        ShowCharacter();
        startEvent.Execute(data);
    }

    /// <summary>
    /// Only closes the window unless a subclass overrides it to show help first.
    /// </summary>
    protected virtual void OnOpenEventHelp() => Close();

    /// <summary>The character who stands beside the window.</summary>
    protected abstract Sprite? GetQuestGiver();

    /// <summary>
    /// Used both to close the window when an event finishes and to check whether the event is
    /// running, so it must match the type of the event shown.
    /// </summary>
    protected abstract string GetSeasonalEventType();

    protected abstract void OpenEvent();

    [Inject]
    private void Listen(
        CurrencyEventFinishedSignal currencyEventFinished, SeasonalEventFinishedSignal finished, DialogOpenedSignal opened,
        DialogClosedSignal closed)
    {
        Subscribe(currencyEventFinished, Close);
        this.CloseWithEvent(finished, GetSeasonalEventType());
        // ShowCharacter is passed on so that the character can be shown again as dialogs open and
        // close.
        CharacterInWindow.Follow(this, opened, closed, ShowCharacter, characterView);
        if (BuildDefines.IsUIAutomationActive)
            Node.Name = "EventIntroPopup";
    }

    private void ShowCharacter()
    {
        // Nothing is shown without a sprite, or while the content has no parent window whose
        // DialogData can be passed.
        if (GetQuestGiver() is { } giver && ParentMediator is { } window)
            characterView.ShowCharacterInDialog(giver, CharacterAlignment.Left, showBlackBackground: false, window.DialogData);
    }

    private void OnOpenEvent()
    {
        // Prevents a second click, which would subscribe again.
        openEventButton.DeactivateButton();
        // Subscribing comes before the first check, so OpenEventIfRunning can unsubscribe in the
        // same way whether it is called from here or by the signal.
        Subscribe(eventsUpdated, OpenEventIfRunning);
        OpenEventIfRunning();
    }

    private void OpenEventIfRunning()
    {
        if (!events.IsSeasonalEventActiveByType(GetSeasonalEventType()))
            return;
        // Must come before opening, or a later update could open the event a second time.
        Unsubscribe(eventsUpdated, OpenEventIfRunning);
        OpenEvent();
        Close();
    }
}
