/*
 * Draws one row of the contribution list, either for a player or for points taken from the
 * fellowship's archive. The adapter calls one of the two setup methods each time it binds data to
 * the row, and both write the same set of elements, so nothing remains from an earlier entry. They
 * also store or clear the contributor and the callback, which the click handler from OnStart reads
 * later.
 */
using System.Globalization;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>A row in the list of the fellowship's tournament points.</summary>
public sealed class TournamentGuildContributionListSlot : Component
{
    [Wired] private readonly Text rankText = null!, scoreText = null!, playerNameText = null!, gobletAmountText = null!;
    [Wired] private readonly Image backgroundImage = null!, avatarImage = null!;
    [Wired] private readonly Button rowButton = null!;
    [Wired] private readonly Node gobletColumn = null!;
    [Wired] private readonly Color ownPlayerRowColor, playerTextColor, archiveTextColor, archiveImageColor;

    private Action<IGuildMember?, Node>? rowClickedAction;
    /// <summary>
    /// Null for the archive row, which makes the click handler do nothing.
    /// </summary>
    private ITournamentContributor? tournamentContributor;

    public void SetupPlayerContribution(
        ITournamentContributor contributor, Sprite? portrait, bool isOwnPlayer, Action<IGuildMember?, Node> onRowClicked,
        bool isCauldronUnlocked, int gobletAmount)
    {
        tournamentContributor = contributor;
        rowClickedAction = onRowClicked;
        avatarImage.Sprite = portrait;
        // Undoes the tint that SetupArchiveContribution gives to the same image.
        avatarImage.Color = Color.White;
        backgroundImage.Color = isOwnPlayer ? ownPlayerRowColor : Color.White;
        Write(
            contributor.BasePlayer?.Name, contributor.Score, contributor.Rank.ToString(CultureInfo.CurrentCulture),
            playerTextColor);
        rowButton.Interactable = !isOwnPlayer;
        gobletColumn.SetActive(isCauldronUnlocked);
        gobletAmountText.Text = gobletAmount.ToString(CultureInfo.CurrentCulture);
    }

    public void SetupArchiveContribution(int usedArchivePoints, Sprite? archiveIcon, bool isCauldronUnlocked)
    {
        tournamentContributor = null;
        rowClickedAction = null;
        avatarImage.Sprite = archiveIcon;
        avatarImage.Color = archiveImageColor;
        backgroundImage.Color = Color.White;
        Write(this._("FELLOWSHIPPROGRESS|Tournament archive"), usedArchivePoints, "", archiveTextColor);
        rowButton.Interactable = false;
        // The column follows the same flag as in player rows, so that the rows line up, and only
        // the amount stays empty.
        gobletColumn.SetActive(isCauldronUnlocked);
        gobletAmountText.Text = "";
    }

    /// <summary>
    /// Added once here and not in the setup methods, which can run repeatedly and would add a
    /// further handler each time. The fields are read at the click, so the handler reports the
    /// current entry.
    /// </summary>
    protected override void OnStart() => rowButton.Clicked += () =>
    {
        if (tournamentContributor is { } contributor)
            rowClickedAction?.Invoke(contributor.GuildMember, rowButton.Node);
    };

    private void Write(string? name, int score, string rank, Color color)
    {
        playerNameText.Text = name;
        scoreText.Text = score.ToString(CultureInfo.CurrentCulture);
        rankText.Text = rank;
        playerNameText.Color = scoreText.Color = rankText.Color = color;
    }
}
