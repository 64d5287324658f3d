/*
 * Binds the support command to its controller, so RatingController needs only the command.
 */
namespace Tessary.Client.Game.Services.Support;

public sealed class SupportViewConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands() =>
        Command<SupportViewShowCommand>().To((SupportViewController c) => c.OpenSupportView);
}
