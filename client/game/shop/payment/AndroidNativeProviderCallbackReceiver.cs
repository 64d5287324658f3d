/*
 * Supplies the Android tag under which the base class passes on the store's answers.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed class AndroidNativeProviderCallbackReceiver : NativeProviderCallbackReceiver
{
    protected override PaymentProviderTag ProviderTag => PaymentProviderTag.Android;
}
