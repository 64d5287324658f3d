/*
 * Builds the province screen: CreateEncounters places buttons at the positions wired for the
 * province's good, and UpdateEncounters fills them from the encounters model. ShowEncounters has
 * to run first, and ProvinceVisitViewController calls it once the scene is loaded and the
 * encounter data has arrived. After that, ProvinceEncounterUpdatedSignal refreshes the existing
 * buttons without creating new ones. A click on a button queues the encounter's dialog, while the
 * exit button and the back button both leave the province.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Shows the landscape of a province, with a button for each encounter.</summary>
public sealed class ProvinceScreenMediator : SceneObjectWithSignalSubscriber
{
    private const string FALLBACK_SPRITE_NAME = "province_crystal", ENCOUNTER_NAME_PREFIX = "Encounter_";

    [Wired] private readonly Image background = null!;
    [Wired] private readonly Template encounterButtonTemplate = null!;
    /// <summary>
    /// One entry per good, matched by GoodType. The first entry also serves as the default, so the
    /// array must not be empty.
    /// </summary>
    [Wired] private readonly GoodProvinceData[] encountersPositionsData = [];
    [Wired] private readonly Button exitButton = null!;
    [Wired] private readonly Node encountersContainer = null!;
    [Wired] private readonly Text provinceName = null!;

    [Inject] private readonly WorldMapLeaveProvinceCommand leaveProvince = null!;
    [Inject] private readonly OpenDialogAsQueuedCommand queueDialog = null!;
    [Inject] private readonly IEncountersModelDataProvider encounterModel = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    /// <summary>
    /// The order matters: the button at index i shows the encounter at index i of the model's
    /// ProvinceEncounters.
    /// </summary>
    private readonly List<AbstractEncounterButton> encounters = [];

    /// <summary>
    /// Turns true at the end of a ShowEncounters call that found a current province.
    /// </summary>
    public bool EncounterShown { get; private set; }

    public void ShowEncounters()
    {
        if (encounterModel.CurrentProvince is not { } province)
            return;
        // Removes the buttons of an earlier call, which would otherwise stay on the screen next to
        // the new ones.
        ClearEncounters();
        CreateEncounters(province);
        var backgroundName = "province_" + province.GoodId;
        // Tries the picture of the province's good, then the general fallback. If both are
        // missing, the present sprite stays.
        background.Sprite = assets.GetUISprite(backgroundName, backgroundName)
            ?? assets.GetUISprite(FALLBACK_SPRITE_NAME, FALLBACK_SPRITE_NAME) ?? background.Sprite;
        provinceName.Text = this._(
            "Province of %s",
            resources.GetResourceNameForResourceType(ResourceType.GetResourceTypeForString(province.GoodId)!));
        UpdateEncounters();
        EncounterShown = true;
    }

    /// <summary>Returns null if there is no button with this index.</summary>
    public AbstractEncounterButton? GetEncounterButtonAtIndex(int index) => encounters.ElementAtOrDefault(index);

    protected override void OnStart() => exitButton.Clicked += leaveProvince.Execute;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ClearEncounters();
    }

    [Inject]
    private void Initialize(
        ProvinceEncounterUpdatedSignal encountersUpdated, BackButtonPressedWithoutOpenDialogsSignal backPressed)
    {
        Subscribe(encountersUpdated, _ => UpdateEncounters());
        Subscribe(backPressed, OnBackButtonPressed);
    }

    // Leaves the province one frame later. Otherwise the map's back button would react to the same key press.
    private void OnBackButtonPressed()
    {
        if (IsActiveAndEnabled && exitButton.IsInteractable)
            StartRoutine(PressExit());
    }

    private IEnumerator PressExit()
    {
        yield return null;
        // Takes the same path as a real click, so it ends in the handler that OnStart attached.
        exitButton.Click();
    }

    private void CreateEncounters(IGoodProvince province)
    {
        var places = Array.Find(encountersPositionsData, data => data.GoodType == province.GoodId)?.Positions;
        if (places is null)
        {
            // A good without positions is reported but still gets a usable screen, with the
            // positions of the first entry.
            ErrorTracking.RecordException(
                "NoEncounterPositions", $"There are no places for the encounters of a province of {province.GoodId}");
            places = encountersPositionsData[0].Positions;
        }

        // The smaller number decides: 8 places and 6 encounters give 6 buttons, and 5 places give
        // 5 buttons however many encounters there are.
        foreach (var place in places.Take(province.NumberOfTotalEncounters))
        {
            var node = Container.Instantiate(encounterButtonTemplate, encountersContainer);
            node.LocalPosition = place;
            if (node.Get<AbstractEncounterButton>() is not { } button)
            {
                ErrorTracking.RecordException(
                    "MissingComponentEncounterButton", "Cannot find AbstractEncounterButton on Encounter button");
                continue;
            }

            // Count is read before the button is added, so the number in the name equals the
            // button's index: the first is Encounter_0.
            if (BuildDefines.IsNewUIAutomationActive)
                node.Name = ENCOUNTER_NAME_PREFIX + encounters.Count;
            encounters.Add(button);
        }
    }

    private void ClearEncounters()
    {
        // Destroys the nodes before the list is emptied, since the list holds the only references
        // to them here.
        encounters.ForEach(button => button.Node.Destroy());
        encounters.Clear();
    }

    private void UpdateEncounters()
    {
        // A button without an encounter at its index is switched off: with 6 buttons and 4
        // encounters, buttons 4 and 5 disappear. Before ShowEncounters has run the list is empty,
        // so an early signal does nothing.
        foreach (var (index, button) in encounters.Index())
        {
            if (encounterModel.ProvinceEncounters.ElementAtOrDefault(index) is { } encounter)
                button.Show(encounter, OnEncounterClick);
            else
                button.Node.SetActive(false);
        }
    }

    private void OnEncounterClick(IEncounter encounter)
    {
        // ProvinceVisitController sets this flag while a negotiation is under way, so the dialog
        // cannot be opened for the same encounter until the answer is in.
        if (!encounter.IsWaitingForResponse)
            queueDialog.Execute(DialogConstants.WorldMapEncounter, encounter);
    }
}
