/*
 * Supplies the Mock tag under which the base class passes on the simulated store's answers.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed class MockProviderCallbackReceiver : NativeProviderCallbackReceiver
{
    protected override PaymentProviderTag ProviderTag => PaymentProviderTag.Mock;
}
