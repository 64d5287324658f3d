namespace Tessary.Client.Game.Fellowships;

/// <summary>What the fellowship's progress gives its members.</summary>
public interface IFellowshipProgressionDataProvider
{
    /// <summary>The free knowledge points that the player can spend. For another player's wonder, there may be a limit.</summary>
    int GetAmountOfAvailableFreeKpCappedByCredits();

    /// <summary>False without a fellowship, and for players who joined theirs after the spire had opened.</summary>
    bool CanContributeToSpireProgress { get; }

    /// <inheritdoc cref="CanContributeToSpireProgress"/>
    bool ShouldDisplayFellowshipProgressSpireUI { get; }

    /// <summary>False for players who joined their fellowship after the tournament had begun.</summary>
    bool CanContributeToTournamentProgress { get; }

    /// <inheritdoc cref="CanContributeToTournamentProgress"/>
    bool ShouldDisplayFellowshipProgressTournamentUI { get; }
}
