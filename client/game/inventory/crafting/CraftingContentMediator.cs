using Tessary.Client.Core.Api.Records;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Tooltips;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>The academy's tab of recipes. It only shows and asks; every change comes back with the crafting data.</summary>
public sealed class CraftingContentMediator : BaseCityEntityContent
{
    private const int REFRESH_LOCK_SECONDS = 10;
    private const string TICKET_PRICE = "1";

    private readonly List<RecipeSlotMediator> recipeSlots = [];
    private readonly CountDownTimer refreshTimer = new();

    [Wired] private readonly ActiveRecipeSlotMediator activeSlot = null!;
    [Wired] private readonly CraftingPaybackMediator payback = null!;
    [Wired] private readonly CraftingBackground background = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;
    [Wired] private readonly Template recipeSlotTemplate = null!, flyingBlimpTemplate = null!;
    [Wired] private readonly Node recipeSlotContainer = null!, costOverviewIcon = null!;
    [Wired] private readonly Text refreshCountdown = null!;
    [Wired] private readonly ButtonComponent refreshButton = null!;
    [Wired] private readonly ResourceTooltipWithDescription refreshTicketTooltip = null!;
    [Wired] private readonly Button spellFragmentButton = null!, costOverviewButton = null!;
    [Wired] private readonly AnimatedNumber spellFragments = null!, combiningCatalysts = null!;
    [Wired] private readonly DescriptionTooltip spellFragmentTooltip = null!, catalystTooltip = null!;
    [Wired] private readonly ResourceCollectionTooltip costOverviewTooltip = null!;
    [Wired] private readonly float costOverviewIconScale = 1, costOverviewAnimationDuration = 0.2f;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly ICraftingModelSetter craftingModel = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly GetCraftingDataCommand getData = null!;
    [Inject] private readonly InstantRefreshSlotsCommand refreshSlots = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;
    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IRewardVOConverter converter = null!;

    private HashSet<ResourceType>? recipeCostTypes;
    private bool shouldReshuffleSlots;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        activeSlot.Setup(loadingBlocker);
        payback.Setup(loadingBlocker);
        spellFragmentButton.Clicked += Disenchant;
        spellFragments.SetImmediately(resources.GetResourceByType(ResourceType.SPELL_FRAGMENT));
        combiningCatalysts.SetImmediately(resources.GetResourceByType(ResourceType.COMBINING_CATALYST_CURRENCY));
        UpdateRefreshButton();
        costOverviewIcon.LocalScale = Vector2.Zero;
        costOverviewButton.Clicked += costOverviewTooltip.ShowTooltip;
        spellFragmentTooltip.SetParam(new DescriptionTooltipParameter(
            this._("Spell fragments"),
            this._("CRAFTING|Produce Spell fragments in your spells inventory by disenchanting spells you don't want to keep.")));
        catalystTooltip.SetParam(new DescriptionTooltipParameter(
            this._("SPELLS|Combining Catalyst"),
            this._("CRAFTING|Produce combining catalysts in your Magic Academy like all other enchantments.")));
        if (crafting.HasCraftingData)
            UpdateAll();
        else
            loadingBlocker.Show();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        refreshTimer.Stop();
    }

    [Inject]
    private void Initialize(
        ResourcesUpdateSignal resourcesUpdated, CraftDataUpdatedSignal dataUpdated, CraftedItemsCollectedSignal collected,
        EffectsModelUpdatedSignal effectsUpdated)
    {
        Subscribe(resourcesUpdated, OnResourcesUpdated);
        Subscribe(dataUpdated, UpdateAll);
        Subscribe(collected, OnCollected);
        Subscribe(effectsUpdated, () => recipeSlots.ForEach(slot => slot.SetupPaybackReward()));
    }

    private void UpdateAll()
    {
        if (CityEntity is null)
            return;
        loadingBlocker.Hide();
        UpdateRecipes();
        activeSlot.UpdateRecipe(crafting.ActiveRecipe);
        background.UpdateAnimationState(crafting.ActiveRecipe);
        refreshTimer.Start(crafting.RecipeRefreshCountdown, OnRefreshCountdown, OnRefreshDue);
        UpdateCounters();
        UpdateCostOverview();
    }

    private void UpdateRecipes()
    {
        var slots = crafting.GetCraftingSlots();
        while (recipeSlots.Count < slots.Count)
            recipeSlots.Add(CreateRecipeSlot(recipeSlots.Count));
        foreach (var (index, card) in recipeSlots.Index())
        {
            card.Node.SetActive(index < slots.Count);
            if (index < slots.Count)
                card.SetRecipe(slots[index].RecipeId, shouldReshuffleSlots);
        }

        shouldReshuffleSlots = false;
        recipeCostTypes = crafting.GetRecipeCostTypes();
    }

    private RecipeSlotMediator CreateRecipeSlot(int index)
    {
        var card = Container.Instantiate<RecipeSlotMediator>(recipeSlotTemplate, recipeSlotContainer);
        card.Setup(loadingBlocker);
        card.PremiumButtonShown += shown =>
        {
            foreach (var other in recipeSlots)
            {
                if (other != shown)
                    other.SetPremiumButtonActive(false);
            }
        };
        if (BuildDefines.IsNewUIAutomationActive)
            card.Node.Name = $"RecipeSlot_{index}";
        return card;
    }

    private void OnRefreshCountdown(double seconds)
    {
        refreshCountdown.Text = TimeFormatting.GetRunningTimeDisplay(seconds);
        refreshButton.SetButtonActive(seconds >= REFRESH_LOCK_SECONDS);
    }

    private void OnRefreshDue()
    {
        loadingBlocker.Show();
        shouldReshuffleSlots = true;
        getData.Execute();
    }

    private void OnResourcesUpdated(List<ResourceType> changed)
    {
        if (!crafting.HasCraftingData || recipeCostTypes is null)
            return;
        UpdateCounters();
        UpdateCostOverview();
        if (!changed.Exists(recipeCostTypes.Contains))
            return;
        foreach (var slot in recipeSlots)
        {
            slot.UpdateCosts();
            slot.SetPremiumButtonActive(false);
        }
    }

    private void UpdateCounters()
    {
        spellFragments.Set(resources.GetResourceByType(ResourceType.SPELL_FRAGMENT));
        combiningCatalysts.Set(resources.GetResourceByType(ResourceType.COMBINING_CATALYST_CURRENCY));
        UpdateRefreshButton();
    }

    private void UpdateRefreshButton()
    {
        var ticket = resources.GetCurrentResource(ResourceType.CRAFTING_SLOTS_REFRESH);
        var hasTicket = ticket.Value > 0;
        refreshButton.SetIcon(sprites.GetSpriteForResource(hasTicket ? ticket.Type : ResourceType.PREMIUM));
        refreshButton.SetStyle(hasTicket ? ButtonStyleType.Green : ButtonStyleType.Blue);
        refreshButton.SetText(hasTicket ? TICKET_PRICE : crafting.RecipeRefreshCosts.AsFormattedPremiumAmount());
        refreshButton.OverwriteOnClickListener(
            hasTicket ? RefreshNow : () => premium.Spend(crafting.RecipeRefreshCosts, RefreshNow));

        var configuration = resources.GetResourceConfiguration(ticket.Type);
        refreshTicketTooltip.Node.SetActive(configuration is not null);
        if (configuration is not null)
            refreshTicketTooltip.SetParam(new ResourceTooltipWithDescription.Parameter(ticket, configuration.Description ?? ""));
        else
            ErrorTracking.RecordException(
                "CraftingUpdateRefreshTooltipFailed", $"resourceConfig for resource {ticket} was null");
    }

    private void RefreshNow()
    {
        loadingBlocker.Show();
        shouldReshuffleSlots = true;
        refreshSlots.Execute();
    }

    private void UpdateCostOverview()
    {
        costOverviewTooltip.HideTooltip();
        var held = crafting.GetResourcesIncludingInventoryRecipeCosts(recipeCostTypes ?? []);
        costOverviewButton.Interactable = !held.IsEmpty();
        costOverviewIcon.KillTweens();
        costOverviewIcon.TweenScale(held.IsEmpty() ? 0 : costOverviewIconScale, costOverviewAnimationDuration);
        costOverviewTooltip.SetParam(held);
    }

    private void OnCollected(List<RewardVO> records)
    {
        var crafted = converter.ConvertRewards(records).Find(reward => new SimpleResourcesRewardReceiver().ParseReward(reward)
            .Ids.Any(type => resources.IsResourceInResourceSet(type, ResourceSetId.SENTIENT_GOODS)));
        if (crafted is null || rewardInfos.ConvertToRewardInfo(crafted) is not { } info)
            return;
        fly.Execute(new UIFlyingBlimpParameter(flyingBlimpTemplate, activeSlot.GetActiveRecipeImageRect())
        {
            IconSprite = info.GetIcon(),
            BlimpText = info.GetLowerText(),
        });
    }

    private void Disenchant()
    {
        ParentMediator!.Close();
        craftingModel.SetDisenchantingMode(true);
        openDialog.Execute(DialogConstants.Inventory);
    }
}
