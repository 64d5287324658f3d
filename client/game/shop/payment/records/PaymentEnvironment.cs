/*
 * Distinguishes staging from production, with None as the default value.
 */
namespace Tessary.Client.Game.Shop.Payment.Records;

public enum PaymentEnvironment
{
    None,
    Staging,
    Production,
}
