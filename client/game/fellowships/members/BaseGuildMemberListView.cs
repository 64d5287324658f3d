namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>A part of a row in the member list. While the list scrolls, its rows are reused for other members.</summary>
public abstract class BaseGuildMemberListView : SceneObjectWithSignalSubscriber
{
    public abstract void Setup(IGuildMember guildMember, Action<IGuildMember, Node>? rowClickAction, IGuild guild);
}
