/*
 * Opens the academy's crafting content and mirrors the crafting state in an icon. Visibility
 * depends on the academy and is checked again when that building changes, while the icon is
 * redrawn on crafting data updates. UpdateIcon also schedules its own next run for the end of the
 * active recipe, because time running out does not change the data.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// A button that opens the academy's crafting window. Its icon shows whether an item is being crafted or is ready.
/// </summary>
public sealed class CraftingNavigationButton : NavigationButton
{
    [Wired] private readonly Sprite craftingIdleSprite = null!, craftingDataPendingSprite = null!;
    [Wired] private readonly Sprite craftingCollectibleSprite = null!, craftingProducingSprite = null!;
    [Wired] private readonly DesaturateShaderGroup desaturation = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private DelayedCall? countdown;

    protected override void OnNavigationButtonClicked()
    {
        // The academy can be missing at the time of the click; then nothing opens.
        if (city.GetAcademy() is { } academy)
            openDialog.Execute(DialogConstants.CityEntityAcademy, academy, DialogConstants.CraftingContent);
    }

    protected override bool ShouldShowButton(ButtonGroup buttonGroup) =>
        buttonGroup == ButtonGroup.City && crafting.IsCraftingUnlocked();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // A pending call would otherwise run UpdateIcon on a destroyed button.
        GameClock.RemoveDelayedCall(countdown);
    }

    [Inject]
    private void Initialize(CraftDataUpdatedSignal dataUpdated, CityEntityUpdatedSignal entityUpdated)
    {
        Subscribe(dataUpdated, UpdateIcon);
        Subscribe(entityUpdated, (entity, _) =>
        {
            if (entity.Type == CityEntityType.ACADEMY)
                UpdateVisibility();
        });
        UpdateIcon();
    }

    private void UpdateIcon()
    {
        // The order matters. Without data there is no active recipe either, so the button would
        // look idle, and a finished recipe still counts as in progress until it is collected.
        SetButtonImage(
            !crafting.HasCraftingData ? craftingDataPendingSprite
            : crafting.IsCollectible() ? craftingCollectibleSprite
            : crafting.IsCraftingInProgress() ? craftingProducingSprite
            : craftingIdleSprite);
        desaturation.Desaturate(!crafting.HasCraftingData);
        GameClock.RemoveDelayedCall(countdown);
        // The extra 0.1 puts the call just after the end, when IsOver should hold: 5000 remaining
        // gives a delay of 5.1. If the recipe is still running then, UpdateIcon schedules another
        // call.
        countdown = crafting.ActiveRecipe is { RemainingTime: var time } && !time.IsOver()
            ? GameClock.DelayCall(UpdateIcon, time.GetPreciseRemainingTime() / 1000f + 0.1f)
            : null;
    }
}
