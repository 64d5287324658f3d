/*
 * Registers the signals about the signed-in player and binds OwnPlayerModel to its interfaces, so
 * that code which only reads need not see the setters.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Social.Players;

public sealed class PlayerModelConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<PlayerModelUpdatedSignal>();
        Signal<PlayerModelRaceUpdatedSignal>();
        Signal<PlayerReachedNewTechtreeChapterSignal>().FiredBy<OwnPlayerModel>();
    }

    protected override void BindModels() =>
        Model<OwnPlayerModel>().As<IOwnPlayerModelDataProvider>().As<IPlayerIdentity>().As<IOwnPlayerModelSetters>();
}
