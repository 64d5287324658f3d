/*
 * Names the environments for payments. PaymentConfiguration starts with None and is sent with
 * these values as numbers, so their order matters.
 */
namespace Tessary.Client.Game.Shop.Payment;

public enum PaymentEnvironment
{
    None,
    Staging,
    Production,
}
