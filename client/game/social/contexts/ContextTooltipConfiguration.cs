/*
 * Binds the command that opens a player's menu to the controller method that carries it out.
 */
namespace Tessary.Client.Game.Social.Contexts;

public sealed class ContextTooltipConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<OpenPlayerContextTooltipCommand>().To((ContextTooltipViewController c) => c.OpenPlayerContextTooltip);
}
