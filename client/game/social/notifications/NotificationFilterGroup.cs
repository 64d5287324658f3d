using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>Types of notifications that the player can hide together.</summary>
/// <param name="Requirements">The technologies and features that unlock the group. One of them is enough.</param>
public sealed record NotificationFilterGroup(string Id, string Icon, List<string> NotificationTypes, List<string> Requirements)
{
    public NotificationFilterGroup(NotificationFilterGroupVO vo) : this(vo.name, vo.icon, vo.types ?? [], vo.requirements ?? [])
    {
    }
}
