namespace Tessary.Client.Game.Fellowships;

[Place(129)]
public sealed class GuildWindowConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<OpenGuildWindowCommand>().To((GuildWindowController c) => c.OpenGuildWindow);
}
