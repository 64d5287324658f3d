using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Notifications;

public abstract class AbstractInGameNotification(AbstractNotificationVO vo, InGameNotificationViewType viewType) : IInGameNotification
{
    public int Id => vo.id;

    public IPlayer OtherPlayer { get; } = vo.other_player is { } player ? new Player(player) : new NullPlayer();

    public string Type => vo.type ?? "";

    public int Timestamp => vo.timestamp;

    public bool IsRead => vo.is_read;

    public abstract string? Info { get; }

    public InGameNotificationViewType InGameNotificationViewType => viewType;
}
