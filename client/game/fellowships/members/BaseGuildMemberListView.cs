namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>A part of a member's row. A row is filled again for other members.</summary>
public abstract class BaseGuildMemberListView : SceneObjectWithSignalSubscriber
{
    public abstract void Setup(IGuildMember guildMember, Action<IGuildMember, Node>? rowClickAction, IGuild guild);
}
