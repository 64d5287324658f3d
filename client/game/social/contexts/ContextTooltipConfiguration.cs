namespace Tessary.Client.Game.Social.Contexts;

[Place(130)]
public sealed class ContextTooltipConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<OpenPlayerContextTooltipCommand>().To((ContextTooltipViewController c) => c.OpenPlayerContextTooltip);
}
