/*
 * Exposes the player's royal pass progress as read-only values. The class holds the API record and
 * reads it on each access without checks or conversion, so callers get an index exactly as the
 * record has it.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>
/// Does not extend ISeasonalEventProperty, so ISeasonalEvent.GetProperty can't take it as its type
/// argument; ask for the class instead.
/// </summary>
public interface IRoyalPassProgressEventProperty
{
    int CurrentRoyalPrizeIndex { get; }

    bool IsRoyalPrizeClaimable { get; }

    int CurrentGrandPrizeIndex { get; }

    bool IsGrandPrizeClaimable { get; }

    bool HasRoyalPass { get; }

    int NextReachableRewardIndex { get; }
}

/// <summary>The player's progress towards the royal prizes and the grand prizes of an event.</summary>
public sealed class RoyalPassProgressEventProperty(RoyalPassProgressVO vo)
    : ISeasonalEventProperty, IRoyalPassProgressEventProperty
{
    public int CurrentRoyalPrizeIndex => vo.currentRoyalPrizeIndex;

    public bool IsRoyalPrizeClaimable => vo.isRoyalPrizeClaimable;

    public int CurrentGrandPrizeIndex => vo.currentGrandPrizeIndex;

    public bool IsGrandPrizeClaimable => vo.isGrandPrizeClaimable;

    public bool HasRoyalPass => vo.hasRoyalPass;

    public int NextReachableRewardIndex => vo.nextReachableRewardIndex;
}
