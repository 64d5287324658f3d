using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Merge;

public enum OrderState
{
    UNKNOWN,

    /// <summary>The slot waits for its next order.</summary>
    COOLDOWN,

    /// <summary>Some pieces are still missing.</summary>
    OPEN,

    /// <summary>All pieces are on the board.</summary>
    COMPLETABLE,
}

/// <param name="RemainingTime">During <see cref="OrderState.COOLDOWN"/>, the time until the next order.</param>
/// <param name="ChestId">The chest that the player gets for the order. Its conditions list the required pieces.</param>
public sealed record MergeEventOrder(RemainingTime RemainingTime, OrderState State, string ChestId)
{
    public MergeEventOrder(MergeEventOrderVO vo) : this(new RemainingTime(vo.remainingTime), Read(vo.state), vo.chestId ?? "")
    {
    }

    private static OrderState Read(string? name)
    {
        switch (name)
        {
            case "cooldown":
                return OrderState.COOLDOWN;
            case "open":
                return OrderState.OPEN;
            case "completable":
                return OrderState.COMPLETABLE;
            default:
                ErrorTracking.RecordException("UnknownOrderState", $"'{name}' was provided but is unknown to the client");
                return OrderState.UNKNOWN;
        }
    }
}
