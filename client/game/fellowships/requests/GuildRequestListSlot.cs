using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>A row with an application to a fellowship, or with an invitation.</summary>
public sealed class GuildRequestListSlot : Component
{
    [Wired] private readonly Node invitationIcon = null!, applicationIcon = null!, portrait = null!;
    [Wired] private readonly SimpleButtonComponent acceptButton = null!, declineButton = null!;
    [Wired] private readonly Button rowButton = null!;
    [Wired] private readonly Image playerImage = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Text nameText = null!, dateText = null!;

    public void Setup(
        GuildMembershipRequest request, bool isInGuild, Action<GuildMembershipRequest> accept,
        Action<GuildMembershipRequest> reject,
        Action<GuildMembershipRequest, Node> rowClicked, ISettings settings, Sprite? playerPortrait)
    {
        invitationIcon.SetActive(request.IsInvitation);
        applicationIcon.SetActive(request.IsApplication);
        acceptButton.Node.SetActive(request.IsApplication == isInGuild);
        acceptButton.OverwriteOnClickListener(() => accept(request));
        declineButton.OverwriteOnClickListener(() => reject(request));
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => rowClicked(request, Node);
        portrait.SetActive(isInGuild);
        playerImage.Sprite = playerPortrait;
        banner.Node.SetActive(!isInGuild && request.GuildInfo is not null);
        if (request.GuildInfo is { } guild)
            banner.SetGuildBanner(guild.Banner, settings);
        nameText.Text = (isInGuild ? (request.InvitedPlayer ?? request.Player)?.Name : request.GuildInfo?.Name) ?? "";
        dateText.Text = request.CreatedAt.AsLocalDateTime().ToShortDateString();
    }
}
