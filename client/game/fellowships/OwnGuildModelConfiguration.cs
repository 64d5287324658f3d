/*
 * Wires up the player's fellowship: which class fires each signal, which controller method runs
 * for each command, and which interfaces lead to the model classes. Commands go to
 * OwnGuildController, which changes data through IOwnGuildManipulator; OwnGuildManipulator writes
 * to OwnGuildModel and fires the signals.
 */
namespace Tessary.Client.Game.Fellowships;

public sealed class OwnGuildModelConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// Names the class that fires each signal. A signal that moves to another class must be changed
    /// here too, along with the Trigger in that class's constructor.
    /// </summary>
    protected override void BindSignals()
    {
        Signal<OwnGuildChangedSignal>().FiredBy<OwnGuildManipulator>();
        Signal<UserJoinedGuildSignal>().FiredBy<OwnGuildManipulator>();
        Signal<GuildMemberUpdatedSignal>().FiredBy<OwnGuildManipulator>();
        Signal<GuildMemberRemovedSignal>().FiredBy<OwnGuildManipulator>();
        Signal<SuggestedPlayersUpdatedSignal>().FiredBy<OwnGuildManipulator>();
        Signal<MembershipRequestsUpdatedSignal>().FiredBy<OwnGuildManipulator>();
        Signal<UserMembershipRequestsUpdatedSignal>().FiredBy<OwnGuildManipulator>();
        Signal<GuildBannerDraftUpdatedSignal>().FiredBy<OwnGuildManipulator>();
        // The one signal here with a different source: applications to other fellowships are
        // handled by ForeignGuildsController.
        Signal<GuildApplicationReceivedSignal>().FiredBy<ForeignGuildsController>();
    }

    /// <summary>
    /// Each command leads to one method of OwnGuildController. These methods return nothing, so
    /// callers learn of results through signals or the callback they pass.
    /// </summary>
    protected override void BindCommands()
    {
        Command<DisbandGuildCommand>().To((OwnGuildController c) => c.DisbandOwnGuild);
        Command<LeaveGuildCommand>().To((OwnGuildController c) => c.LeaveGuild);
        Command<RefreshOwnGuildCommand>().To((OwnGuildController c) => c.RefreshOwnGuild);
        Command<GetSuggestedPlayersForGuildCommand>().To((OwnGuildController c) => c.GetSuggestedPlayers);
        Command<InvitePlayerToGuildCommand>().To((OwnGuildController c) => c.InvitePlayer);
        Command<AcceptApplicationCommand>().To((OwnGuildController c) => c.AcceptApplication);
        Command<AcceptInvitationCommand>().To((OwnGuildController c) => c.AcceptInvitation);
        Command<WithdrawApplicationCommand>().To((OwnGuildController c) => c.WithdrawApplication);
        Command<DisinviteCommand>().To((OwnGuildController c) => c.DisinvitePlayer);
        Command<RejectApplicationCommand>().To((OwnGuildController c) => c.RejectApplication);
        Command<RequestUserMembershipsCommand>().To((OwnGuildController c) => c.RequestUserMemberships);
        Command<DeclineInvitationCommand>().To((OwnGuildController c) => c.DeclineInvitation);
        Command<EditGuildCommand>().To((OwnGuildController c) => c.EditGuild);
        Command<KickMemberCommand>().To((OwnGuildController c) => c.KickMember);
        Command<UpdateBannerDraftCommand>().To((OwnGuildController c) => c.UpdateBannerDraft);
        Command<ResetBannerDraftCommand>().To((OwnGuildController c) => c.ResetBannerDraft);
        Command<ChangeMemberRoleCommand>().To((OwnGuildController c) => c.ChangeMemberRole);
    }

    protected override void BindModels()
    {
        // Registered only as IOwnGuildDataProvider, although that interface extends
        // IOwnGuildModel. The class itself asks for an IOwnGuildModel, which has to be the stored
        // model and not the provider again.
        Model<OwnGuildDataProvider>().As<IOwnGuildDataProvider>();
        // Limits the setters to OwnGuildManipulator, so that writes happen where the signals are
        // fired. Another class that needs a change should go through IOwnGuildManipulator.
        Model<OwnGuildModel>().As<IOwnGuildModel>().As<IOwnGuildModelSetters>(onlyFor: typeof(OwnGuildManipulator));
        Model<OwnGuildManipulator>().As<IOwnGuildManipulator>();
        // Bound as its own type, because OwnGuildController asks for GuildEntry and not for an
        // interface.
        Model<GuildEntry>().AsSelf();
    }

    protected override void BindControllers() => Controller<OwnGuildController>();
}
