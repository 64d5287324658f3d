/*
 * The shop in which the player buys packs of tools with the event's currency. ToolShopContent
 * picks the packs on offer and decides what a click on a card does: buy, or open the currency
 * shop. For a purchase it first calls PlayPurchaseEffect on the card, which launches icons from
 * the slots that AdditionalUISetup filled earlier.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Shop;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Events.Tiles;

public sealed class ToolShopDialogMediator : AbstractCurrencyEventDialogMediator
{
    /// <summary>
    /// Falls back to the general title if there is no config or it has no header text.
    /// </summary>
    protected override string GetCurrencyWindowTitle(CurrencyEventConfig? config) =>
        config?.ToolShopHeaderText ?? this._("MOBILE_31|Tool Shop");
}

/// <summary>Sells tools for the event's currency.</summary>
public sealed class ToolShopContent : AbstractEventShopContent
{
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;

    protected override void PostCardInit(IReadOnlyList<AbstractEventShopCard> cards, IReadOnlyList<ChestConfig> chests)
    {
    }

    protected override IReadOnlyList<ChestConfig> GetRelevantChestsConfigs() => CurrencyEvent.GetTileToolOptions();

    protected override void HandlePurchase(AbstractEventShopCard card, ChestCostConfig costs)
    {
        // If the player can't afford the pack, the event's currency shop opens instead. If the
        // event has no such shop, the click has no effect.
        if (resources.HasEnoughResourcesFor(costs.Costs))
        {
            // The icons start before the command is sent, so they don't wait for its result.
            card.PlayPurchaseEffect();
            PrepareAndSendOpenCommand(card);
        }
        else if (assets.GetEventAssetMapping().EventCurrencyShop is { } shop)
        {
            openDialog.Execute(shop);
        }
    }
}

/// <summary>A shop card that sells a pack of tools. When the player buys it, icons of the tools fly to their slots.</summary>
public sealed class TileEventShopCard : AbstractEventShopCard
{
    [Wired] private readonly Template tileFlyingBlimpTemplate = null!;
    [Wired] private readonly ResourceSlotView[] resourceSlotViews = [];
    [Wired] private readonly Color textColor = Color.White;

    [Inject] private readonly UIFlyingBlimpCommand flyIcon = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    /// <summary>
    /// Filled together with currencyReward by AdditionalUISetup. Before that both are empty, and no
    /// icon flies.
    /// </summary>
    private readonly Dictionary<ResourceType, ResourceSlotView> resourceToSlotViewMapping = [];
    private ResourceCollection currencyReward = ResourceCollection.EMPTY_COLLECTION;

    protected override ResourceType PriceResourceType => ResourceType.EVENT_CURRENCY;

    public override void PlayPurchaseEffect()
    {
        if (currencyEvent.GetActiveEvent() is not { SubType: var subType }
            || !TileEventToolConstants.ResourceToFlyingTargetMapping.TryGetValue(subType, out var targets))
        {
            return;
        }

        foreach (var (type, target) in targets)
        {
            // The "and" binds more tightly than the "or": a type is skipped if the pack has none
            // of it, or if no slot shows it. A pack with 5 single tools and no column tools
            // launches one icon, labelled with the amount 5.
            if (currencyReward.GetValueFor(type) is var amount
                && amount < 1 || !resourceToSlotViewMapping.TryGetValue(type, out var slot))
                continue;
            flyIcon.Execute(new UIFlyingBlimpParameter(tileFlyingBlimpTemplate, slot.Node)
            {
                IconSprite = ResourceSprites.GetSpriteForResource(type),
                BlimpText = amount.AsFormattedAmount(),
                Target = target,
            });
        }
    }

    protected override void AdditionalUISetup(ResourceCollection currencyReward)
    {
        this.currencyReward = currencyReward;
        // Removes the slots of an earlier setup, whose types may not be in the new pack.
        resourceToSlotViewMapping.Clear();
        // With 3 slots and 2 rewards, slots 0 and 1 are shown and slot 2 is hidden. Rewards beyond
        // the last slot are not displayed, because Zip below stops at the shorter list.
        foreach (var (index, slot) in resourceSlotViews.Index())
            slot.Node.SetActive(index < currencyReward.Count());
        foreach (var (slot, resource) in resourceSlotViews.Zip(currencyReward))
        {
            slot.SetResourceInfo(resourceInfos.CreateResourceInfoForResource(resource, textColor));
            resourceToSlotViewMapping[resource.Type] = slot;
        }
    }
}
