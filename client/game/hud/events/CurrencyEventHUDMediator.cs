/*
 * Instantiates the city map banner named by the event's asset mapping and hands the active event
 * to the button component found in it.
 */
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>Shows the banner of the running currency event. The banner is one of the event's own assets.</summary>
public sealed class CurrencyEventHUDMediator : AbstractEventHUDMediator
{
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ICurrencyEventAssetProvider eventAssets = null!;

    protected override bool ShouldShowHudElement() => currencyEvent.IsEventActive();

    protected override Node? CreateHudElement(Node container)
    {
        if (eventAssets.GetEventAssetMapping().CityMapBanner is not { } banner)
        {
            ErrorTracking.RecordException(
                "EventAssetMappingIncomplete", "The city map banner template is missing from the mapping");
            // Null makes the base class record its own exception as well and leaves its element
            // empty, so its next update tries again.
            return null;
        }

        var node = Container.Instantiate(banner, container);
        if (node.GetInChildren<CurrencyEventButtonMediator>() is { } button)
        {
            button.Setup(currencyEvent.GetActiveEvent()!);
            return node;
        }

        ErrorTracking.RecordException("MissingComponentOnTemplate", "ButtonMediator not found");
        // The base class gets no reference to this node, so it must be removed here or it would
        // stay in the container.
        node.Destroy();
        return null;
    }
}
