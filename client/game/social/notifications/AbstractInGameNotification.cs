using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>A notification about an event that concerns the player, such as help or a trade by another player.</summary>
public interface IInGameNotification
{
    int Id { get; }

    /// <summary>The other player involved. A <see cref="NullPlayer"/> if there is none.</summary>
    IPlayer OtherPlayer { get; }

    string Type { get; }

    int Timestamp { get; }

    bool IsRead { get; }

    /// <summary>The translated text. Null if the game does not know the type of the notification.</summary>
    string? Info { get; }

    InGameNotificationViewType InGameNotificationViewType { get; }
}

public abstract class AbstractInGameNotification(AbstractNotificationVO vo, InGameNotificationViewType viewType)
    : IInGameNotification
{
    public int Id => vo.id;

    public IPlayer OtherPlayer { get; } = vo.other_player is { } player ? new Player(player) : new NullPlayer();

    public string Type => vo.type ?? "";

    public int Timestamp => vo.timestamp;

    public bool IsRead => vo.is_read;

    public abstract string? Info { get; }

    public InGameNotificationViewType InGameNotificationViewType => viewType;
}
