using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>
/// A running timer that the player's items can shorten, as the time-reduction window sees it. Times are in seconds.
/// </summary>
public abstract class TimeReductionWindowParameter : SignalSubscriber
{
    /// <summary>Whether the window shows a product with its amount, rather than a text.</summary>
    public virtual bool ShouldShowResource() => false;

    public abstract string GetText();

    public virtual Resource? GetResourceToShow() => null;

    public abstract int GetTotalTime();

    public abstract int GetRemainingTime();

    /// <summary>False while the server has yet to answer for the last item.</summary>
    public abstract bool ShouldActivateButton();

    public abstract void UseTimeReductionItem(ITimeReductionItem item);

    /// <summary>Whether the window may close with an item that ends the wait, before the server has answered.</summary>
    public virtual bool ShouldFakeTimeReduction() => true;

    /// <summary>Ends its subscriptions.</summary>
    public void WillDestroy() => UnsubscribeAll();
}
