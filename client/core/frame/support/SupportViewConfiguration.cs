namespace Tessary.Client.Core.Frame.Support;

[Place(24)]
public sealed class SupportViewConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<SupportViewShowCommand>().To((SupportViewController c) => c.OpenSupportView);
}
