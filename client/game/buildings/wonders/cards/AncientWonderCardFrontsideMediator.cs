/*
 * Fills the front of the card with the name, research progress and available runes, and chooses
 * the window that a click opens. SetupView works everything out from the current phase and keeps
 * the rune type in runeType. The resource signal uses that field to refresh the rune amount
 * without a full setup. Open looks at the state again at the time of the click, so it does not
 * depend on what SetupView found.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Buildings.Wonders.Panel;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>
/// The front of an ancient wonder's card. A click opens the window for the wonder's current state, such as research or
/// construction.
/// </summary>
public sealed class AncientWonderCardFrontsideMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly Text titleFront = null!;
    [Wired] private readonly CardFlipping cardFlipper = null!;
    [Wired] private readonly Node flipButton = null!, decoration = null!;
    [Wired] private readonly Button frontSideButton = null!;
    [Wired] private readonly ProgressBar ancientWonderCardResearchView = null!;
    [Wired] private readonly AncientWonderAvailableRunesView runeShardView = null!;

    [Inject] private readonly ICityResearchDataProvider research = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ResourceType? runeType;

    protected override void SetupView()
    {
        // IsInitialized is still false during the first Setup after the card was hidden, so a card
        // that appears again starts with its front. Updates to a visible card leave it on the side
        // the player has chosen.
        if (!IsInitialized)
            cardFlipper.ShowFrontSide();
        // The back can be reached only while the wonder has a phase and can still rise in level.
        flipButton.SetActive(!IsAtMaximumLevel && Phase is not null);
        titleFront.Text = Config.Name;
        var inResearch = Phase is IResearchPhase { PhaseStatus: PhaseStatus.Progress } && !IsInConstruction;
        ancientWonderCardResearchView.Node.SetActive(inResearch);
        if (inResearch && Phase is IResearchPhase phase)
        {
            ancientWonderCardResearchView.MaxValue = phase.RequiredKnowledgePoints;
            ancientWonderCardResearchView.Value = phase.InvestedKnowledgePoints;
        }

        decoration.SetActive(HasWonder);
        runeType = Phase?.ShardResourceType;
        // A wonder that is not in the city gives null, which passes the first test; only an
        // existing, unconnected building fails it. The second test blocks a wonder that is
        // researched but has no rune type, while one that is not yet researched stays clickable.
        frontSideButton.Interactable = Wonders.GetExistingAncientWonder(Config)?.IsConnected != false
            && (!research.IsEntityResearched(Config) || runeType is not null);
        // Hidden without a phase, and during an unfinished rune phase below the maximum level.
        // While a rune phase is in progress, AncientWonderCardRunePhaseMediator shows the amount
        // in its own view instead.
        runeShardView.Node.SetActive(
            Phase is not null && (Phase is not IRunesPhase || Phase.PhaseStatus == PhaseStatus.Complete || IsAtMaximumLevel));
        ShowRunes();
    }

    protected override void OnStart() => frontSideButton.Clicked += Open;

    [Inject]
    private void Initialize(ResourcesUpdateSignal resourcesUpdated) => Subscribe(resourcesUpdated, changed =>
    {
        // runeType is null until a SetupView has found a phase, so earlier resource changes are
        // skipped.
        if (runeType is not null && changed.Contains(runeType))
            ShowRunes();
    });

    private void ShowRunes()
    {
        runeShardView.SetRunesIcon(runeType);
        runeShardView.SetRuneAmount(runeType is null ? 0 : resources.GetResourceByType(runeType));
    }

    /// <summary>
    /// The order of the tests matters: maximum level wins over construction, and construction over
    /// research. Rune insertion takes the config instead of a building, so it also works for a
    /// wonder that is not in the city. A research phase without a building opens nothing.
    /// </summary>
    private void Open()
    {
        var wonder = Wonders.GetExistingAncientWonder(Config);
        if (wonder is not null && IsAtMaximumLevel)
            openDialog.Execute(DialogConstants.CityEntityAncientWonder, wonder, DialogConstants.AncientWonderProduction);
        else if (wonder is not null && IsInConstruction)
            openDialog.Execute(DialogConstants.CityEntityAncientWonder, wonder, DialogConstants.TabUpgradingBuilding);
        else if (wonder is not null && Phase is IResearchPhase)
            openDialog.Execute(DialogConstants.CityEntityAncientWonder, wonder, DialogConstants.AncientWonderOwnResearch);
        else if (Phase is null or IRunesPhase)
            openDialog.Execute(DialogConstants.AncientWonderRuneInsertion, Config);
    }
}
