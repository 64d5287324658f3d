namespace Tessary.Client.Core.Frame.Setup;

public sealed class StartupSetupConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<StartupSetupController>();
}
