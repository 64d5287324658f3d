namespace Tessary.Client.Core.Accounts.Versions;

[Place(9)]
public sealed class OperatingSystemDeprecationConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Container.Bind<IOperatingSystemDeprecationService>().ToInstance(
        BuildDefines.IsIOS ? new IosDeprecationService()
        : BuildDefines.IsAndroid ? new AndroidDeprecationService()
        : new DefaultDeprecationService());
}
