using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships.Requests;

public sealed class InvitePlayerSlot : Component
{
    [Wired] private readonly Text nameText = null!, rankText = null!, pointsText = null!;
    [Wired] private readonly SimpleButtonComponent inviteButton = null!;
    [Wired] private readonly Image avatarImage = null!;
    [Wired] private readonly Node invitationIcon = null!;

    public void Setup(PlayerRanking playerRanking, Action<PlayerRanking, Node> inviteCallback, Sprite? avatarSprite)
    {
        nameText.Text = playerRanking.Player.Name ?? "";
        rankText.Text = playerRanking.Rank.ToString();
        pointsText.Text = playerRanking.Points.ToString();
        avatarImage.Sprite = avatarSprite;
        inviteButton.OverwriteOnClickListener(() => inviteCallback(playerRanking, inviteButton.Node));
    }

    /// <summary>Shows whether the player has an invitation that was not answered yet.</summary>
    public void ShowInvitation(bool isInvited) => invitationIcon.SetActive(isInvited);
}
