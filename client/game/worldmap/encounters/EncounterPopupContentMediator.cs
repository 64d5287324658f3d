/*
 * Fills the encounter dialog and turns the player's choice into a payment or a battle.
 * UpdateUIWithData stores the encounter in a field, from which the click handlers, the signal
 * handler and the difficulty display read it. The negotiation part is drawn again on each
 * ProvinceEncounterUpdatedSignal, since the diamond price can change while the dialog is open.
 * Negotiating runs a command, fighting opens the army deployment window, and both then close the
 * dialog.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>Shows the enemies and rewards of an encounter, and lets the player choose between a battle and a payment.</summary>
public class EncounterPopupContentMediator : AbstractContent<IEncounter>
{
    private const string BUTTON_NEGOTIATE_PREMIUM = "Button_Negotiate_Premium";

    [Wired] private readonly ButtonComponent negotiateButton = null!, fightButton = null!;
    [Wired] private readonly Text headlineText = null!, descriptionText = null!, squadSizeText = null!;
    [Wired] private readonly Text missingResourcesText = null!;
    [Wired] private readonly ResourceContainerView rewardsView = null!, negotiationCostsView = null!;
    [Wired] private readonly EncounterUnitSlotView[] enemySlots = [];
    [Wired] private readonly Node squadSizeContainer = null!;
    /// <summary>
    /// The three difficulty fields are nullable and used with null checks, so a layout may leave
    /// them out.
    /// </summary>
    [Wired] private readonly Node? difficultyContainer;
    [Wired] private readonly Text? difficultyText;
    [Wired] private readonly TextWithTitleTooltip? difficultyTooltip;

    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IArmyModelGetters army = null!;
    [Inject] private readonly IProvinceDifficultyModelGetter difficulties = null!;
    [Inject] private readonly ProvinceNegotiateCommand negotiate = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Null until the first UpdateUIWithData, which is why the signal handler checks it.
    /// </summary>
    private IEncounter? encounter;

    [field: Inject]
    protected IWorldMapDataProvider WorldMap { get; private set; } = null!;

    protected override void SetupUI()
    {
        negotiationCostsView.SetHeadlineText(this._("Negotiating Costs"));
        fightButton.OverwriteOnClickListener(OnFightClick);
        fightButton.SetButtonActive(army.HasAvailableUnits());
    }

    protected override void UpdateUIWithData(IEncounter data)
    {
        // Has to be set before UpdateDifficulty, which reads the field without a null check.
        encounter = data;
        headlineText.Text = data.Headline;
        descriptionText.Text = data.Description;
        rewardsView.SetResourceInfos(resourceInfos.GetResourceInfoFromRewards(RewardsOf(data)));
        UpdateNegotiation(data.Costs);
        // The slots drive the loop: with five slots and three squads, slots 3 and 4 receive null
        // and hide themselves. Squads beyond the last slot are not shown.
        foreach (var (index, slot) in enemySlots.Index())
            slot.InitializeWithSquad(data.Enemy.Army.ElementAtOrDefault(index));
        UpdateDifficulty();
    }

    protected virtual IReadOnlyList<IReward> RewardsOf(IEncounter data) => data.Rewards;

    /// <summary>
    /// The signal's cell is ignored. Costs are read again from the stored encounter, because price
    /// updates change its collection in place.
    /// </summary>
    [Inject]
    private void Initialize(ProvinceEncounterUpdatedSignal encountersUpdated) => Subscribe(encountersUpdated, _ =>
    {
        if (encounter is not null)
            UpdateNegotiation(encounter.Costs);
    });

    private void UpdateNegotiation(ResourceCollection costs)
    {
        // An amount above 0 means that diamonds must replace missing goods, and it selects the
        // whole look of the button. At 50 the button is blue with the diamond icon and the price;
        // at 0 it is green, without an icon, and reads "Negotiate".
        var premium = costs.GetValueFor(ResourceType.PREMIUM);
        // Diamonds are left out of the cost list because the button shows them.
        negotiationCostsView.SetResourceInfos(resourceInfos.GetResourceInfosWithAvailability(
            costs.CreateFilter().ExcludeTypes(ResourceType.PREMIUM).Filter().ToCollection()));
        missingResourcesText.Node.SetActive(premium > 0);
        negotiateButton.SetStyle(premium > 0 ? ButtonStyleType.Blue : ButtonStyleType.Green);
        negotiateButton.SetIcon(premium > 0 ? resourceSprites.GetSpriteForResource(ResourceType.PREMIUM) : null);
        negotiateButton.SetText(premium > 0 ? premium.AsFormattedPremiumAmount() : this._("Negotiate"));
        if (premium > 0 && BuildDefines.IsNewUIAutomationActive)
            negotiateButton.Node.Name = BUTTON_NEGOTIATE_PREMIUM;
        // Replaces the earlier listener, whose closure still holds the previous price. With a
        // premium price, Negotiate is handed to the premium handler as a callback instead of being
        // called directly.
        negotiateButton.OverwriteOnClickListener(
            premium > 0 ? () => premiumHandler.Spend(premium, () => Negotiate(isPremium: true))
            : () => Negotiate(isPremium: false));
    }

    private void UpdateDifficulty()
    {
        var squadSize = encounter!.Enemy.SquadSize.AsFormattedAmount();
        // Stays null if the cell holds no GoodProvince or the lookup finds no difficulty. The
        // plain squad size is then shown in place of the difficulty, which otherwise carries the
        // size in its tooltip.
        var difficulty = WorldMap.GetProvinceAt(encounter.CellPosition) is GoodProvince province
            ? difficulties.GetProvinceDifficultyById(province.Difficulty)
            : null;
        if (difficulty is not null)
        {
            difficultyText?.Text = difficulty.Title;
            difficultyText?.Color = difficulty.Color;
            difficultyTooltip?.SetParam(new TextWithTitleTooltipParams(squadSize, difficulty.ProvinceDescription));
        }

        squadSizeText.Text = squadSize;
        squadSizeContainer.SetActive(difficulty is null);
        difficultyContainer?.SetActive(difficulty is not null);
    }

    private void Negotiate(bool isPremium)
    {
        // An earlier click may already have paid for the encounter.
        if (encounter is { IsWaitingForResponse: false, IsSolved: false })
            negotiate.Execute(encounter, isPremium);
        // Runs even if the command was skipped, so the dialog closes either way.
        Close();
    }

    private void OnFightClick()
    {
        openDialog.Execute(DialogConstants.ArmyDeploymentWindow, encounter!);
        Close();
    }
}
