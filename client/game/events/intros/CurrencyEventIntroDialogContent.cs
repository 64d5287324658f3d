/*
 * Runs the intro window of a currency event. UpdateUIWithData fills in the texts, executes the
 * command that starts the event, and shows the quest giver and, for evolution events, the
 * buildings that can be won. The main button opens the event's main dialog at once if the event is
 * active, and otherwise on the first update that finds it active. Which dialogs open for the event
 * and its help comes from the event's asset mapping.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events.Intros;

/// <summary>Announces a new event, and lets the player open it.</summary>
public sealed class CurrencyEventIntroDialogContent : AbstractContent<ISeasonalEvent>
{
    [Wired] private readonly ButtonComponent openEventButton = null!;
    [Wired] private readonly ButtonComponent? openEventHelpButton;
    [Wired] private readonly Text eventNameText = null!;
    [Wired] private readonly Text[] instructionTexts = [];
    /// <summary>
    /// Left empty, it means that the quest giver's picture is not changed.
    /// </summary>
    [Wired] private readonly string questGiverSpriteName = "";
    [Wired] private readonly Image? questGiverImage;
    [Wired] private readonly Template? evolvingBuildingTemplate;
    [Wired] private readonly Node? evolvingBuildings;

    [Inject] private readonly IEventIntroModelDataProvider intros = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;
    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly IEvolvingBuildingsDataProvider evolving = null!;
    [Inject] private readonly StartSeasonalEventCommand startEvent = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly SeasonalEventsUpdatedSignal eventsUpdated = null!;

    protected override void SetupUI()
    {
        openEventButton.OverwriteOnClickListener(OnOpenEvent);
        openEventHelpButton?.OverwriteOnClickListener(OnOpenEventHelp);
    }

    protected override void UpdateUIWithData(ISeasonalEvent data)
    {
        var intro = intros.GetEventIntroData(data.Type, data.SubType);
        if (intro is null)
            ErrorTracking.RecordException("NoEventIntroDataFound", $"For event: {data}");
        // Missing intro data is recorded but does not stop the window: the headline is empty and
        // the event is still started.
        eventNameText.Text = intro?.Headline ?? "";
        // Zip stops at the shorter side. With three texts and two instructions the third text
        // keeps its content; with four instructions the fourth is not shown.
        foreach (var (text, line) in instructionTexts.Zip(intro?.Instructions ?? []))
            text.Text = line;
        startEvent.Execute(data);
        if (questGiverSpriteName != "")
            questGiverImage?.Sprite = questSprites.GetQuestGiverBody(questGiverSpriteName);
        ShowEvolvingBuildings();
    }

    [Inject]
    private void Listen(CurrencyEventFinishedSignal finished)
    {
        Subscribe(finished, Close);
        if (BuildDefines.IsUIAutomationActive)
            Node.Name = "EventIntroPopup";
    }

    private void ShowEvolvingBuildings()
    {
        // Layouts may do without the buildings, so this is only logged and the rest of the window
        // works. Both the template and the node are needed.
        if (evolvingBuildingTemplate is null || evolvingBuildings is null)
        {
            ErrorTracking.Log("EvolvingBuildingAnimatedStageViewMediator not set. This could be intentional or just missing");
            return;
        }

        // Goes on only for an event whose main reward is an evolution and whose item id is not
        // empty. The new event is accepted as well as the active one, since the window can be
        // shown before the event runs.
        if (currencyEvent.GetNewOrActiveEventConfig() is not
            { MainRewardType: CurrencyEventMainRewardType.Evolution, EvolutionItemId: { Length: > 0 } item })
            return;
        evolvingBuildings.SetActive(true);
        // Clears the buildings of an earlier call, which would otherwise be shown twice.
        evolvingBuildings.RemoveAllChildren();
        foreach (var id in evolving.GetCityEntityConfigIDsForEvoItem(item))
        {
            Container.Instantiate<EvolvingBuildingAnimatedStageViewMediator>(evolvingBuildingTemplate, evolvingBuildings)
                .SetEvolutionBuilding(id);
        }
    }

    private void OnOpenEvent()
    {
        // One click is enough: a second one while waiting would subscribe again.
        openEventButton.DeactivateButton();
        if (currencyEvent.IsEventActive())
            OpenEvent();
        else
            Subscribe(eventsUpdated, OnEventsUpdated);
    }

    /// <summary>
    /// Updates that come before the event is active are ignored, and the subscription stays for the
    /// next one.
    /// </summary>
    private void OnEventsUpdated()
    {
        if (!currencyEvent.IsEventActive())
            return;
        // Ends the waiting first, so that a later update does not open the event again.
        Unsubscribe(eventsUpdated, OnEventsUpdated);
        OpenEvent();
    }

    private void OpenEvent()
    {
        // If the mapping names no main dialog, nothing opens, but the window still closes.
        if (assets.GetEventAssetMapping().EventMain is { } main)
            openDialog.Execute(main);
        Close();
    }

    private void OnOpenEventHelp()
    {
        // Help needs both the dialog and the key of its content; if one is missing, the click only
        // closes the window.
        if (assets.GetEventAssetMapping() is { EventHelp: { } help, HelpScreenDataType: { } key })
            openDialog.Execute(help, key);
        Close();
    }
}
