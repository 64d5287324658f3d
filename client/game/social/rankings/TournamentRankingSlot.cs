/*
 * Adds portrait and reward to a player's ranking row; a click passes the ranking with the row's
 * node, which callers can use as an anchor.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed class TournamentRankingSlot : RankingRow
{
    [Wired] private readonly Text rewardText = null!;
    [Wired] private readonly Image avatarImage = null!;

    public void Setup(bool isOwn, TournamentRanking ranking, Sprite? portrait, Action<TournamentRanking, Node> clickAction)
    {
        Show(ranking, ranking.Player.Name, isOwn, row => clickAction(ranking, row));
        avatarImage.Sprite = portrait;
        rewardText.Text = ranking.Reward.ToString();
    }
}
