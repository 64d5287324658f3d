namespace Tessary.Client.Game.Fellowships;

/// <summary>
/// Tells whether the player can contribute to the fellowship's progress in the spire and in tournaments. Also provides the number
/// of free knowledge points.
/// </summary>
public interface IFellowshipProgressionDataProvider
{
    /// <summary>The free knowledge points that the player can spend. While helping another player, a limit may apply.</summary>
    int GetAmountOfAvailableFreeKpCappedByCredits();

    /// <summary>False without a fellowship, and for players who joined theirs after the spire's first day.</summary>
    bool CanContributeToSpireProgress { get; }

    /// <inheritdoc cref="CanContributeToSpireProgress"/>
    bool ShouldDisplayFellowshipProgressSpireUI { get; }

    /// <summary>
    /// False for players who joined their fellowship after the tournament had begun, unless it is their first tournament.
    /// </summary>
    bool CanContributeToTournamentProgress { get; }

    /// <inheritdoc cref="CanContributeToTournamentProgress"/>
    bool ShouldDisplayFellowshipProgressTournamentUI { get; }
}
