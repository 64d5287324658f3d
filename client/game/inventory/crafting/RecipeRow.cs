using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The cards of all offered recipes. Only one card at a time shows its price in diamonds.</summary>
public sealed class RecipeRow : SceneObjectWithSignalSubscriber
{
    private readonly List<RecipeSlotMediator> cards = [];

    [Wired] private readonly Template recipeSlotTemplate = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;

    private HashSet<ResourceType> costTypes = [];
    private bool shouldReshuffle;

    /// <summary>Shows the loading blocker until the server has answered the request for other recipes.</summary>
    public void AwaitOthers()
    {
        loadingBlocker.Show();
        shouldReshuffle = true;
    }

    protected override void OnStart()
    {
        if (crafting.HasCraftingData)
            UpdateRecipes();
    }

    [Inject]
    private void Initialize(
        CraftDataUpdatedSignal dataUpdated, ResourcesUpdateSignal resourcesUpdated, EffectsModelUpdatedSignal effectsUpdated)
    {
        Subscribe(dataUpdated, UpdateRecipes);
        Subscribe(resourcesUpdated, OnResourcesUpdated);
        Subscribe(effectsUpdated, () => cards.ForEach(card => card.SetupPaybackReward()));
    }

    private void UpdateRecipes()
    {
        var slots = crafting.GetCraftingSlots();
        while (cards.Count < slots.Count)
            cards.Add(CreateCard());
        foreach (var (index, card) in cards.Index())
        {
            card.Node.SetActive(index < slots.Count);
            if (index < slots.Count)
                card.SetRecipe(slots[index].RecipeId, shouldReshuffle);
        }

        shouldReshuffle = false;
        costTypes = crafting.GetRecipeCostTypes();
    }

    private RecipeSlotMediator CreateCard()
    {
        var card = Container.Instantiate<RecipeSlotMediator>(recipeSlotTemplate, Node);
        card.Setup(loadingBlocker);
        card.PremiumButtonShown += shown =>
        {
            foreach (var other in cards)
            {
                if (other != shown)
                    other.SetPremiumButtonActive(false);
            }
        };
        if (BuildDefines.IsNewUIAutomationActive)
            card.Node.Name = $"RecipeSlot_{cards.Count}";
        return card;
    }

    private void OnResourcesUpdated(List<ResourceType> changed)
    {
        if (!changed.Exists(costTypes.Contains))
            return;
        foreach (var card in cards)
        {
            card.UpdateCosts();
            card.UpdateAvailability();
            card.SetPremiumButtonActive(false);
        }
    }
}
