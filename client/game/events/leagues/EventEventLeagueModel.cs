namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueGetter
{
    /// <summary>The minimum number of points for each league, from the best league to the lowest.</summary>
    IReadOnlyList<int> GetMinimumPointsForLeagues();

    int CurrentPoints { get; }
}

public interface IEventLeagueSetter
{
    int CurrentPoints { set; }

    void SetMinimumPoints(IReadOnlyList<int> points);
}

/// <summary>The points that each league requires, and the points that the player has.</summary>
public sealed class EventEventLeagueModel : InvalidatableModel, IEventLeagueGetter, IEventLeagueSetter
{
    private IReadOnlyList<int> minimumPoints = [];

    public int CurrentPoints { get; set; }

    public IReadOnlyList<int> GetMinimumPointsForLeagues() => minimumPoints;

    public void SetMinimumPoints(IReadOnlyList<int> points) => minimumPoints = points;

    public override void Invalidate()
    {
        minimumPoints = [];
        CurrentPoints = 0;
    }
}
