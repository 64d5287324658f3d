/*
 * Binds OpenGuildWindowCommand to GuildWindowController.OpenGuildWindow and registers that
 * controller, so callers need only the command.
 */
namespace Tessary.Client.Game.Fellowships;

public sealed class GuildWindowConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<OpenGuildWindowCommand>().To((GuildWindowController c) => c.OpenGuildWindow);

    protected override void BindControllers() => Controller<GuildWindowController>();
}
