/*
 * Registers the vendor identifier controller in iOS builds only; elsewhere this mapping binds
 * nothing.
 */
namespace Tessary.Client.Core.Phones.Apple;

public sealed class IdentifierForVendorsConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers()
    {
        if (BuildDefines.IsIOS)
            Controller<IdentifierForVendorsController>();
    }
}
