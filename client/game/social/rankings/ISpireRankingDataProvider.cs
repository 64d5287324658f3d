namespace Tessary.Client.Game.Social.Rankings;

/// <summary>The members of the player's fellowship in the running spire.</summary>
public interface ISpireRankingDataProvider : IRankingDataProvider<ISpireRanking>
{
    int GuildId { get; }

    /// <summary>What all have gathered.</summary>
    int TotalOrbs { get; }

    /// <summary>By points, the fewest first.</summary>
    SortedList<int, List<ISpireRanking>> GroupedRanking { get; }
}
