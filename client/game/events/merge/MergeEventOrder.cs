using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Merge;

public enum OrderState
{
    UNKNOWN,

    /// <summary>The slot waits for its next order.</summary>
    COOLDOWN,

    /// <summary>It waits for pieces.</summary>
    OPEN,

    /// <summary>All pieces are on the board.</summary>
    COMPLETABLE,
}

/// <param name="RemainingTime">Until the cooldown ends.</param>
/// <param name="ChestId">The chest whose conditions are the pieces that are asked for.</param>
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
