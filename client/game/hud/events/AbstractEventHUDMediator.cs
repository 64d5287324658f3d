/*
 * Keeps one event button under the container in step with the state of its event. OnStart and the
 * subscribed signals lead to UpdateElement, which first removes a button that is no longer needed
 * and then creates a missing one through the subclass. The element field holds the current button
 * and is shared by both steps.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>Shows the button of an event. Subclasses create the button, and decide how long it is needed.</summary>
public abstract class AbstractEventHUDMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly Node container = null!;

    private Node? element;

    public override int ZOrdering => 4500;

    [field: Inject]
    protected IAllAssetsProvider Assets { get; private set; } = null!;

    protected abstract bool ShouldShowHudElement();

    protected abstract Node? CreateHudElement(Node container);

    protected override bool ShouldShowHud() => IsCityAtRest;

    protected override void OnStart()
    {
        base.OnStart();
        UpdateElement();
    }

    [Inject]
    private void Listen(
        SeasonalEventsUpdatedSignal updated, SeasonalEventFinishedSignal finished, GameStateLoadedSignal stateLoaded,
        OwnGuildChangedSignal guildChanged)
    {
        Subscribe(updated, UpdateElement);
        Subscribe(guildChanged, UpdateElement);
        // CleanUp asks the subclass again, so the end of some other event leaves this button in
        // place.
        Subscribe(finished, _ => CleanUp());
        Subscribe(stateLoaded, state =>
        {
            if (state == GameStateId.City)
                UpdateElement();
        });
    }

    private void UpdateElement()
    {
        // Nothing here retries; the update waits for the next signal that leads here.
        if (!Assets.AreAllRequiredAssetsAvailable())
            return;
        CleanUp();
        // A button whose countdown has destroyed it is no longer alive, so it is replaced if the
        // event still needs one.
        if (!ShouldShowHudElement() || element.IsAlive())
            return;
        element = CreateHudElement(container);
        if (element is null)
            ErrorTracking.RecordException("EventHUDElementNotCreated", "Could not create event hud element");
    }

    private void CleanUp()
    {
        if (ShouldShowHudElement())
            return;
        element?.Destroy();
        element = null;
    }
}
