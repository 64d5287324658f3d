/*
 * Offers the ways a simulated payment can end and hands the player's choice to the waiting
 * callback. A click closes the window and then tells the choice, while a window that goes away
 * without one counts as cancelled.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The till of the <see cref="PlayMoneyStore"/>, where a payment can also be tried out going wrong.</summary>
public sealed class PaymentSimulationContent : AbstractContent<PaymentSimulation>
{
    [Wired] private readonly Text price = null!;
    [Wired] private readonly ButtonComponent pay = null!, payLater = null!, decline = null!, cancel = null!;

    private Action<PaymentChoice>? onChosen;

    protected override void SetupUI()
    {
        pay.AddOnClickListener(() => Choose(PaymentChoice.Pay));
        payLater.AddOnClickListener(() => Choose(PaymentChoice.PayLater));
        decline.AddOnClickListener(() => Choose(PaymentChoice.Decline));
        // Closing is enough here, because OnDestroy then tells the cancellation.
        cancel.AddOnClickListener(Close);
    }

    protected override void UpdateUIWithData(PaymentSimulation data) =>
        (price.Text, onChosen) = (data.Product.LocalizedPrice, data.OnChosen);

    protected override void OnDestroy()
    {
        Tell(PaymentChoice.Cancel);
        base.OnDestroy();
    }

    private void Choose(PaymentChoice choice)
    {
        Close();
        Tell(choice);
    }

    private void Tell(PaymentChoice choice)
    {
        // The callback is cleared before it runs, so the cancellation from OnDestroy can't follow
        // a choice that was already told.
        var tell = onChosen;
        onChosen = null;
        tell?.Invoke(choice);
    }
}
