using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>What one category adds to the player's ranking points.</summary>
public interface IRankingOverview
{
    RankingOverviewCategory Category { get; }

    int Score { get; }
}

public sealed record RankingOverview(RankingOverviewCategory Category, int Score) : IRankingOverview;

public enum RankingOverviewCategory
{
    WorkingPopulation,
    RequiredCulture,
    WorldMap,
    AncientWonders,
    AncientWonderEffect,
    Tournaments,
    Unknown,
}

public interface IRankingOverviewDataProvider
{
    IReadOnlyList<IRankingOverview> GetRankingOverviews();

    /// <summary>Returns the translated name. For an unknown category, reports an error and returns an empty text.</summary>
    string GetNameForCategory(RankingOverviewCategory category);
}

public interface IRankingOverviewManipulator
{
    void SetRankingOverview(IEnumerable<RankingOverviewVO> records);
}

/// <summary>The number of ranking points that the player has from each category.</summary>
public sealed class RankingOverviewModel : IRankingOverviewDataProvider, IRankingOverviewManipulator
{
    // The server's names and the titles of the categories, in the order of `RankingOverviewCategory`.
    private static readonly (string Name, string Title)[] Categories =
    [
        ("required_population", "RANKING|Working Population"), ("culture_demand", "RANKING|Required Culture"),
        ("encounters", "RANKING|World Map Progress"), ("ancient_wonder", "RANKING|Ancient Wonders"),
        ("aw_effect", "RANKING|Ancient Wonder Ranking Effect"), ("tournament", "RANKING|Tournaments"),
    ];

    private IReadOnlyList<IRankingOverview> overviews = [];

    public IReadOnlyList<IRankingOverview> GetRankingOverviews() => overviews;

    public string GetNameForCategory(RankingOverviewCategory category)
    {
        if (category < RankingOverviewCategory.Unknown)
            return this._(Categories[(int)category].Title);
        ErrorTracking.RecordException("RankingOverviewNameMissing", $"No name set for ranking category {category}");
        return "";
    }

    public void SetRankingOverview(IEnumerable<RankingOverviewVO> records) => overviews =
        [.. records.Select(record => new RankingOverview(CategoryOf(record.category), record.score))
            .OrderBy(each => each.Category)];

    private static RankingOverviewCategory CategoryOf(string name)
    {
        if (Array.FindIndex(Categories, category => category.Name == name) is >= 0 and var index)
            return (RankingOverviewCategory)index;
        ErrorTracking.RecordException(
            "UnsupportedRankingCategoryException", $"Encountered unsupported ranking category: {name}");
        return RankingOverviewCategory.Unknown;
    }
}
