namespace Tessary.World.Features;

partial class City
{
    /// <summary>How the player does in the tournament that runs, or in the last one until its prizes are given.</summary>
    public TournamentPlay? Tournament { get; set; }

    /// <summary>How many victories the player has won in all tournaments.</summary>
    public int TournamentWins { get; set; }

    /// <summary>
    /// The id of the first tournament that was open to the player. In this one, points count even if the player joined the
    /// fellowship after its start.
    /// </summary>
    public int FirstTournament { get; set; }
}
