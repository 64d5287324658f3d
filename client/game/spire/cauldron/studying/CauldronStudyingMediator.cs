/*
 * Connects the list of potion effects, the display of the chosen one and the exchange of resources
 * on one screen. SetupUI fills the views and wires the events; SetupEffectsList asks for the
 * effects if they are not there yet, and runs again on CauldronPotionEffectsUpdatedSignal.
 * effectSelectionIndex ties the list to the display and survives such updates. The loading blocker
 * is hidden by new effects or by changed resources.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Spire.Cauldron.Donations;

namespace Tessary.Client.Game.Spire.Cauldron.Studying;

/// <summary>The screen on which the player improves potion effects, and exchanges resources for witch points.</summary>
public sealed class CauldronStudyingMediator : AbstractCauldronWindowContent
{
    [Wired] private readonly ResourceSlotView researchDiplomaResourceView = null!;
    [Wired] private readonly Image backgroundImage = null!;
    [Wired] private readonly PotionEffectListMediator potionEffectListMediator = null!;
    [Wired] private readonly PotionEffectDisplayMediator potionEffectDisplay = null!;
    [Wired] private readonly CauldronResourceDonationMediator resourceDonationMediator = null!;
    [Wired] private readonly LoadingBlocker loadingBlocker = null!;

    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly IPotionEffectDataProvider potionEffects = null!;
    [Inject] private readonly GetCauldronPotionEffectsCommand getPotionEffects = null!;
    [Inject] private readonly ResourceRefreshCommand refreshResources = null!;

    private int effectSelectionIndex;

    protected override void SetupUI()
    {
        UpdateWitchPoints();
        researchDiplomaResourceView.SetResourceInfo(CauldronDataProvider.GetResearchDiplomaResourceInfo());
        SetupEffectsList();
        backgroundImage.Sprite = sprites.GetStudyingWindowBackground();
        potionEffectListMediator.SetPotionEffectSelectListener(DisplayPotionEffect);
        resourceDonationMediator.Setup();
        // Conversions still in their cooldown are sent as the window closes, instead of waiting
        // for it to end.
        ParentMediator?.CloseButton?.Clicked += resourceDonationMediator.ConfirmCurrentConversions;
        // Witch points from unsent conversions can be invested at once, so the server must hear of
        // those conversions first.
        potionEffectDisplay.OnBeforeUpgradeEffect += resourceDonationMediator.ConfirmCurrentConversions;
    }

    [Inject]
    private void Initialize(
        CauldronPotionEffectsUpdatedSignal potionEffectsUpdated, ResourcesUpdateSignal resourcesUpdated,
        SoftGameExceptionSignal softGameException)
    {
        Subscribe(potionEffectsUpdated, () =>
        {
            loadingBlocker.Hide();
            SetupEffectsList();
        });
        Subscribe(resourcesUpdated, OnResourcesUpdated);
        // After such an exception the resources are fetched afresh, and OnResourcesUpdated lifts
        // the blocker.
        Subscribe(softGameException, _ =>
        {
            refreshResources.Execute();
            loadingBlocker.Show();
        });
    }

    private void SetupEffectsList()
    {
        if (potionEffects.GetUnlockedPotionEffects() is not { } unlocked)
        {
            getPotionEffects.Execute();
            loadingBlocker.Show();
            return;
        }

        potionEffectListMediator.UpdateAllPotions(
            unlocked, potionEffects.GetTeasedPotionEffect(),
            CauldronConfigDataProvider.CauldronBasicValues.TotalPotionEffectsAmount);
        // SelectPotion marks the tile without calling the listener, so the display is updated
        // separately.
        potionEffectListMediator.SelectPotion(effectSelectionIndex);
        DisplayPotionEffect(effectSelectionIndex);
    }

    private void DisplayPotionEffect(int index)
    {
        effectSelectionIndex = index;
        // The index must mean the same effect here as in the tile list. If nothing lies there, the
        // display gets null and hides itself.
        potionEffectDisplay.DisplayEffect(potionEffects.GetAllVisiblePotionEffects().ElementAtOrDefault(index));
    }

    private void OnResourcesUpdated(List<ResourceType> changed)
    {
        if (changed.Contains(ResourceType.WITCH_POINTS))
        {
            UpdateWitchPoints();
            potionEffectDisplay.UpdateUpgradeButton();
        }

        // Runs whichever resource has changed, and also ends the display's wait for the backend.
        DisplayPotionEffect(effectSelectionIndex);
        loadingBlocker.Hide();
    }
}
