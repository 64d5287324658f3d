namespace Tessary.World.Features;

partial class City
{
    /// <summary>How the player does in the tournament that runs, or in the last one until its prizes are given.</summary>
    public TournamentPlay? Tournament { get; set; }

    /// <summary>In all of them.</summary>
    public int TournamentWins { get; set; }

    /// <summary>The first that the player could take part in. Nobody can have joined a fellowship in time for it.</summary>
    public int FirstTournament { get; set; }
}
