/*
 * Registers IdentifierForVendorsController in iOS builds only; in other builds it binds no
 * controller.
 */
namespace Tessary.Client.Core.Accounts.Apple;

[Place(6)]
public sealed class IdentifierForVendorsConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers()
    {
        if (BuildDefines.IsIOS)
            Controller<IdentifierForVendorsController>();
    }
}
