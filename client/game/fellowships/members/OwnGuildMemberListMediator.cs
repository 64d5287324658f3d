namespace Tessary.Client.Game.Fellowships.Members;

public sealed class OwnGuildMemberListMediator : BaseGuildMemberListMediator
{
    [Inject]
    private void Initialize(
        OwnGuildChangedSignal guildChanged, GuildMemberRemovedSignal removed, GuildMemberUpdatedSignal updated)
    {
        Subscribe(guildChanged, Refresh);
        Subscribe(removed, _ => Refresh());
        Subscribe(updated, _ => Refresh());
    }

    private void Refresh()
    {
        if (OwnGuild.GetUsersGuild() is { } guild)
            UpdateUIWithData(guild);
        else
            Close();
    }
}
