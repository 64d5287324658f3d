/*
 * Ties the callback handling inherited from NativeProviderCallbackReceiver to the mock provider
 * through its tag.
 */
using Tessary.Client.Game.Shop.Payment.Records;

namespace Tessary.Client.Game.Shop.Payment.Providers;

public sealed class MockProviderCallbackReceiver : NativeProviderCallbackReceiver
{
    protected override PaymentProviderTag ProviderTag => PaymentProviderTag.Mock;
}
