using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Shows how much the player has of the resources that the recipes cost.</summary>
public sealed class RecipeCostOverview : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node icon = null!;
    [Wired] private readonly ResourceCollectionTooltip tooltip = null!;
    [Wired] private readonly float iconScale = 1, animationDuration = 0.2f;

    [Inject] private readonly ICraftingDataProvider crafting = null!;

    protected override void OnStart()
    {
        icon.LocalScale = Vector2.Zero;
        button.Clicked += tooltip.ShowTooltip;
        UpdateView();
    }

    [Inject]
    private void Initialize(CraftDataUpdatedSignal dataUpdated, ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(dataUpdated, UpdateView);
        Subscribe(resourcesUpdated, _ => UpdateView());
    }

    private void UpdateView()
    {
        var held = crafting.GetResourcesIncludingInventoryRecipeCosts(crafting.GetRecipeCostTypes());
        tooltip.HideTooltip();
        tooltip.SetParam(held);
        button.Interactable = !held.IsEmpty();
        icon.KillTweens();
        icon.TweenScale(held.IsEmpty() ? 0 : iconScale, animationDuration);
    }
}
