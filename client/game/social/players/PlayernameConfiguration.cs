/*
 * Wires up the renaming of a guest: the command runs ChangePlayername, and the controller fires
 * the signal once the server has accepted the name.
 */
namespace Tessary.Client.Game.Social.Players;

public sealed class PlayernameConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<GuestRenameSucceededSignal>().FiredBy<PlayerNameController>();

    protected override void BindCommands() =>
        Command<UpdatePlayerNameCommand>().To((PlayerNameController c) => c.ChangePlayername);

    protected override void BindControllers() => Controller<PlayerNameController>();
}
