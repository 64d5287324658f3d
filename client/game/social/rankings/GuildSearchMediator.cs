/*
 * Adapts SearchMediator to fellowships by supplying the ranking type, the texts, the input limit
 * and the source of the results.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed class GuildSearchMediator : SearchMediator<GuildRanking>
{
    protected override RankingType RankingType => RankingType.Fellowship;

    protected override string NoResultText => this._("No fellowship found.");

    protected override int CharacterLimit => 25;

    /// <summary>
    /// Reads what CurrentRankingManipulator stored for the latest fellowship search.
    /// </summary>
    protected override IReadOnlyList<GuildRanking> GetSearchResult() => Results.GetGuildSearchResult();
}
