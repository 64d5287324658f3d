namespace Tessary.Client.Game.Fellowships;

/// <summary>Tells whether the player can contribute to the fellowship's progress in the spire and in tournaments.</summary>
public interface IFellowshipProgressionDataProvider
{
    /// <summary>The number of free knowledge points from the fellowship that the player can spend now.</summary>
    int GetAmountOfAvailableFreeKpCappedByCredits();

    /// <summary>False without a fellowship, and for players who joined theirs after the spire's first day.</summary>
    bool CanContributeToSpireProgress { get; }

    /// <inheritdoc cref="CanContributeToSpireProgress"/>
    bool ShouldDisplayFellowshipProgressSpireUI { get; }

    /// <summary>
    /// False if the player joined the fellowship after the tournament had begun, except in the player's first tournament.
    /// </summary>
    bool CanContributeToTournamentProgress { get; }

    /// <inheritdoc cref="CanContributeToTournamentProgress"/>
    bool ShouldDisplayFellowshipProgressTournamentUI { get; }
}
