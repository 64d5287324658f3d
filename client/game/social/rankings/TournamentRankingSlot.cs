namespace Tessary.Client.Game.Social.Rankings;

public sealed class TournamentRankingSlot : Component
{
    [Wired] private readonly Text rankText = null!, pointsText = null!, rewardText = null!, playerNameText = null!;
    [Wired] private readonly Image avatarImage = null!;
    [Wired] private readonly Node ownMark = null!;
    [Wired] private readonly Button rowButton = null!;

    public void Setup(bool isOwn, TournamentRanking ranking, Sprite? portrait, Action<TournamentRanking, Node> clickAction)
    {
        ownMark.SetActive(isOwn);
        avatarImage.Sprite = portrait;
        (rankText.Text, pointsText.Text, rewardText.Text) =
            (ranking.Rank.ToString(), ranking.Points.ToString(), ranking.Reward.ToString());
        playerNameText.Text = ranking.Player.Name ?? "";
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => clickAction(ranking, rowButton.Node);
    }
}
