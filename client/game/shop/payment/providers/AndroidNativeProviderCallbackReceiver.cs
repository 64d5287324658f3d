/*
 * Ties the callback handling inherited from NativeProviderCallbackReceiver to the Android provider
 * through its tag.
 */
using Tessary.Client.Game.Shop.Payment.Records;

namespace Tessary.Client.Game.Shop.Payment.Providers;

public sealed class AndroidNativeProviderCallbackReceiver : NativeProviderCallbackReceiver
{
    protected override PaymentProviderTag ProviderTag => PaymentProviderTag.Android;
}
