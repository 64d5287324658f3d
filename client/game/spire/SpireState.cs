/*
 * Describes which spire event the server reported, its availability and the seconds left at that
 * time. The constructor for the server's record translates the state name through FromString, and
 * the three query methods sort the result into running, inactive or locked.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Spire.Rounds;

namespace Tessary.Client.Game.Spire;

/// <param name="RemainingTime">The remaining seconds when the server sent the state. The value does not count down.</param>
public sealed record SpireState(int EventId, SpireAvailabilityState SpireAvailabilityState, int RemainingTime)
{
    /// <summary>The state before the server has sent one.</summary>
    public static readonly SpireState None = new(0, SpireAvailabilityState.Unavailable, 0);

    /// <summary>
    /// A null or unlisted name is reported and becomes Unavailable, so the spire then counts as
    /// locked. None does not need this table, which is initialised after it.
    /// </summary>
    private static readonly WireNames<SpireAvailabilityState> Names = new(
        "UnknownSpireAvailabilityState", SpireAvailabilityState.Unavailable,
        ("unavailable", SpireAvailabilityState.Unavailable), ("active", SpireAvailabilityState.Active),
        ("coming", SpireAvailabilityState.Coming), ("completed", SpireAvailabilityState.Completed),
        ("gate", SpireAvailabilityState.Gate));

    public SpireState(SpireStateVO vo) : this(vo.eventId, FromString(vo.state), vo.remainingTime)
    {
    }

    public static SpireAvailabilityState FromString(string? state) => Names.Read(state);

    /// <summary>
    /// Completed and Gate count as running too, so this does not mean that an encounter can be
    /// played.
    /// </summary>
    public bool IsSpireRunning() => SpireAvailabilityState
        is SpireAvailabilityState.Active or SpireAvailabilityState.Completed or SpireAvailabilityState.Gate;

    public bool IsSpireInactive() => SpireAvailabilityState == SpireAvailabilityState.Coming;

    public bool IsSpireLocked() => SpireAvailabilityState == SpireAvailabilityState.Unavailable;
}
