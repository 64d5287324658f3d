namespace Tessary.World.Features;

partial class City
{
    /// <summary>
    /// The player's results in the current tournament, or in the last one if its prizes have not been given yet.
    /// </summary>
    public TournamentPlay? Tournament { get; set; }

    /// <summary>How many victories the player has won in all tournaments.</summary>
    public int TournamentWins { get; set; }

    /// <summary>The id of the first tournament that was open to the player.</summary>
    public int FirstTournament { get; set; }
}
