/*
 * Adapts the generic ranking search to players by supplying the ranking type, the text for an
 * empty result, a limit of 24 characters and the source of the results.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed class PlayerSearchMediator : SearchMediator<PlayerRanking>
{
    protected override RankingType RankingType => RankingType.Player;

    protected override string NoResultText => this._("No player found.");

    protected override int CharacterLimit => 24;

    protected override IReadOnlyList<PlayerRanking> GetSearchResult() => Results.GetPlayerSearchResult();
}
