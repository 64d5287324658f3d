using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>What others, or the clock, have done to the player's city.</summary>
public interface IInGameNotification
{
    int Id { get; }

    /// <summary>Without an id if nobody in particular did it.</summary>
    IPlayer OtherPlayer { get; }

    string Type { get; }

    int Timestamp { get; }

    bool IsRead { get; }

    /// <summary>Translated; null for a type that the game does not know.</summary>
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
