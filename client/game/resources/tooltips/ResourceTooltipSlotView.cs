/*
 * Turns a resource's type and amount into a name, an icon and a formatted number. Types from two
 * event sets take their name from the currency event, and all others from the resource model. The
 * background colour is set by a separate call, which Setup does not depend on.
 */
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>A row with the icon, name and amount of one resource.</summary>
public sealed class ResourceTooltipSlotView : Component
{
    [Wired] private readonly Image background = null!, icon = null!;
    [Wired] private readonly Text nameText = null!, amountText = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    public void Setup(Resource resource)
    {
        var (type, amount) = resource;
        var eventName = IsIn(ResourceSetId.EVENT_CURRENCY) || IsIn(ResourceSetId.TILE_EVENT_TOOLS)
            ? currencyEvent.GetEventCurrencyName(type)
            : null;
        // An event name that is null or empty falls back to the resource's regular name.
        nameText.Text = string.IsNullOrEmpty(eventName) ? resources.GetResourceNameForResourceType(type) : eventName;
        icon.Sprite = sprites.GetSpriteForResource(type);
        amountText.Text = type == ResourceType.PREMIUM ? amount.AsFormattedPremiumAmount() : amount.AsFormattedAmount();

        // Checks that the set exists before asking whether the type is in it.
        bool IsIn(ResourceSetId set) => resources.HasResourceSet(set) && resources.IsResourceInResourceSet(type, set);
    }

    public void SetBackgroundColor(Color color) => background.Color = color;
}
