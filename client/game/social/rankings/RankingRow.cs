/*
 * Fills the parts that the rows of different rankings have in common; subclasses call Show and
 * then set their own fields.
 */
namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A row in the list of a ranking.</summary>
public abstract class RankingRow : Component
{
    [Wired] private readonly Text rankText = null!, nameText = null!, pointsText = null!;
    [Wired] private readonly Node ownMark = null!;
    [Wired] private readonly Button rowButton = null!;

    protected void Show(IRanking ranking, string? name, bool isOwn, Action<Node> onClick)
    {
        rankText.Text = ranking.Rank.ToString();
        nameText.Text = name ?? "";
        pointsText.Text = ranking.Points.ToString();
        ownMark.SetActive(isOwn);
        // Show can run again on the same row for another entry. Without this, a click would also
        // call the handlers of the entries shown before.
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => onClick(rowButton.Node);
    }
}
