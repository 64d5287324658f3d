/*
 * Lets the player pick how a simulated payment ends and reports the pick to the callback that came
 * with the data. Each button stands for one outcome, which PlayMoneyStore turns into an answer of
 * the store. Choosing closes the window first and then answers; destroying the window answers with
 * a cancellation if nothing was chosen.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Payment;

/// <param name="Callback">Called once, also when the window is closed without a choice.</param>
public sealed record PaymentSimulation(PaymentProduct Product, Action<MockSimulations> Callback);

/// <summary>
/// The payment window of the <see cref="PlayMoneyStore"/>. The player chooses how the payment ends.
/// </summary>
public sealed class PaymentSimulationPopup : AbstractContent<PaymentSimulation>
{
    [Wired] private readonly Text price = null!;
    [Wired] private readonly ButtonComponent successful = null!, successfulSlow = null!, failed = null!, failedSlow = null!;

    private Action<MockSimulations>? callback;

    protected override void SetupUI()
    {
        successful.AddOnClickListener(() => Choose(MockSimulations.None));
        // The store treats this value as a payment that succeeds after a delay.
        successfulSlow.AddOnClickListener(() => Choose(MockSimulations.FailRequestPending));
        failed.AddOnClickListener(() => Choose(MockSimulations.FailPurchase));
        // The store treats this value as a payment that is made but reported as pending.
        failedSlow.AddOnClickListener(() => Choose(MockSimulations.FailPurchaseAsPending));
    }

    protected override void UpdateUIWithData(PaymentSimulation data)
    {
        price.Text = data.Product.LocalizedPrice;
        callback = data.Callback;
    }

    protected override void OnDestroy()
    {
        Answer(MockSimulations.CancelPurchase);
        base.OnDestroy();
    }

    private void Choose(MockSimulations outcome)
    {
        Close();
        Answer(outcome);
    }

    private void Answer(MockSimulations outcome)
    {
        // Taking the callback out before the call limits it to one answer. A later OnDestroy finds
        // null and stays silent, as does a window that never got its data.
        var answer = callback;
        callback = null;
        answer?.Invoke(outcome);
    }
}
