/*
 * Asks for confirmation of a brew and shows what it costs. SetupUI fills the fixed parts, and
 * UpdateUIWithData then binds costs, recipe and the submit action from the popup parameter.
 * InitializeDrinkButton decides whether the player can confirm and whether premium currency has to
 * be spent first, and CreateResourceInfo chooses how each price is displayed.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>The popup in which the player confirms a brew, before the potion is filled into the goblets.</summary>
public sealed class CauldronPotionReadyMediator : AbstractContent<CauldronPotionReadyPopupParam>
{
    [Wired] private readonly ButtonComponent drinkButton = null!, cancelButton = null!;
    [Wired] private readonly Image witchPortrait = null!;
    [Wired] private readonly ResourceContainerView costContainerView = null!;
    [Wired] private readonly Text contentText = null!;
    [Wired] private readonly WitchPointsCostsTooltip witchPointsCostsTooltip = null!;

    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly WitchPointsDiscount discount = null!;
    [Inject] private readonly ISettings settings = null!;

    protected override void SetupUI()
    {
        SetWindowTitle(this._("CAULDRON|Shall I start, my Lord?"));
        contentText.Text = this._("CAULDRON|Once I fill the potion into the Trophy Goblets, there is no way back. "
            + "I am so excited! Let's hope this potion triggers the Potion Effects that you were looking for.");
        cancelButton.OverwriteOnClickListener(Close);
        witchPortrait.Sprite = sprites.GetWitchPortraitForCurrentPlayer();
    }

    protected override void UpdateUIWithData(CauldronPotionReadyPopupParam data)
    {
        // The submit action runs before the window closes. With a premium price, this whole
        // callback is handed to the premium handler instead of being run by the click.
        InitializeDrinkButton(data.Costs, () =>
        {
            data.OnSubmit();
            Close();
        });
        costContainerView.SetResourceInfos(data.Costs.Values.ConvertAll(CreateResourceInfo));
        witchPointsCostsTooltip.SetParam(data.Recipe);
        // The tooltip explains a reduced price, so it needs both an active discount and witch
        // points among the costs.
        witchPointsCostsTooltip.Enabled = discount.IsActive && data.Costs.Ids.Contains(ResourceType.WITCH_POINTS);
    }

    // Closes the window if the time for brewing ends before the player has answered.
    [Inject]
    private void Initialize(CauldronModelUpdatedSignal modelUpdated, ICauldronDataProvider cauldron) =>
        Subscribe(modelUpdated, () =>
    {
        // The signal reports any update of the model, so the state is checked and the window stays
        // open while brewing is still possible.
        if (cauldron.GetCauldronState() != CauldronState.Brewing)
            Close();
    });

    private void InitializeDrinkButton(ResourceCollection costs, Action onConfirmBrewing)
    {
        // Premium is left out of this check, so a lack of it alone does not disable the button;
        // that case goes on to the premium handler. If another resource is short, no click
        // listener is set.
        if (!resources.HasEnoughResourcesExceptPremiumFor(costs))
        {
            drinkButton.DeactivateButton();
            return;
        }

        // A premium cost of 0 gives a green button that confirms directly; a cost of 5 gives a
        // blue one that calls Spend with 5 and the confirmation as callback.
        var premium = costs.GetValueFor(ResourceType.PREMIUM);
        drinkButton.SetStyle(premium < 1 ? ButtonStyleType.Green : ButtonStyleType.Blue);
        drinkButton.OverwriteOnClickListener(
            premium < 1 ? onConfirmBrewing : () => premiumHandler.Spend(premium, onConfirmBrewing));
    }

    /// <summary>
    /// Tries three displays in order: premium gets the plain one, reduced witch points get the
    /// discount display, and everything else shows its availability.
    /// </summary>
    private IResourceInfo CreateResourceInfo(Resource cost)
    {
        if (cost.Type == ResourceType.PREMIUM)
            return resourceInfos.CreateResourceInfoForResource(cost);
        var colors = settings.GetFontColors() ?? new FontColors();
        // Describe returns null for other resources or without a discount, which leads to the
        // fallback. The colour tells whether the player can afford the reduced price.
        return discount.Describe(cost, resources.HasEnoughResourceFor(cost) ? colors.Boosted : colors.Negative)
            ?? resourceInfos.CreateResourceInfoForResourceWithAvailability(cost);
    }
}
