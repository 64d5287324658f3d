using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>A running timer that the player can shorten with items in the time-reduction window. Times are in seconds.</summary>
public abstract class TimeReductionWindowParameter : SignalSubscriber
{
    /// <summary>Whether the window shows a product with its amount instead of a text.</summary>
    public virtual bool ShouldShowResource() => false;

    public abstract string GetText();

    public virtual Resource? GetResourceToShow() => null;

    public abstract int GetTotalTime();

    public abstract int GetRemainingTime();

    /// <summary>Whether the player can use an item now.</summary>
    public abstract bool ShouldActivateButton();

    public abstract void UseTimeReductionItem(ITimeReductionItem item);

    /// <summary>Whether the window closes before the server has answered if the used item covers the remaining time.</summary>
    public virtual bool ShouldFakeTimeReduction() => true;

    /// <summary>Unsubscribes from all signals.</summary>
    public void WillDestroy() => UnsubscribeAll();
}
