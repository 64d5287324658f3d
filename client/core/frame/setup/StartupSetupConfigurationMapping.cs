namespace Tessary.Client.Core.Frame.Setup;

[Place(86)]
public sealed class StartupSetupConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<StartupSetupController>();
}
