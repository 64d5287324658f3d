namespace Tessary.World.Features;

internal sealed class TournamentPlay
{
    /// <summary>The tournament's id in the calendar.</summary>
    public int Occasion { get; set; }

    /// <summary>
    /// The provinces that the player has won at least once. <see cref="Tournaments.Provinces"/> also lists the open provinces
    /// without a victory.
    /// </summary>
    public List<TournamentProvince> Provinces { get; set; } = [];

    /// <summary>The fellowship that the player won points for, or 0.</summary>
    public int Fellowship { get; set; }

    public int Points { get; set; }
}
