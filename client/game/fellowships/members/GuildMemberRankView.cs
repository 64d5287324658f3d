using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Fellowships.Members;

public sealed class GuildMemberRankView : BaseGuildMemberListView
{
    [Wired] private readonly Button rowButton = null!;
    [Wired] private readonly Text rankText = null!, nameText = null!, pointsText = null!, statusText = null!;
    [Wired] private readonly TextTooltip roleTooltip = null!;
    [Wired] private readonly Image portraitImage = null!, onlineIndicator = null!;

    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    public override void Setup(IGuildMember guildMember, Action<IGuildMember, Node>? rowClickAction, IGuild guild)
    {
        roleTooltip.SetParam(guildMember.Role.Description);
        rowButton.RemoveAllListeners();
        rowButton.Clicked += () => rowClickAction?.Invoke(guildMember, rowButton.Node);
        rowButton.Interactable = guildMember.Id != ownPlayer.Id || BaseGuildMemberListMediator.CanStatusOfTargetMemberBeChanged(
            ownGuild.IsOwnGuild(guild.Id), ownGuild.GetOwnRole(), guildMember);
        rankText.Text = guildMember.Rank.ToString();
        pointsText.Text = guildMember.Score.ToString();
        nameText.Text = guildMember.Name ?? "";
        statusText.Text = guildMember.Role.Name;
        portraitImage.Sprite = portraits.GetPlayerPortrait(guildMember.Avatar);
        onlineIndicator.Node.SetActive(ownGuild.IsOwnGuild(guild.Id));
        if (settings.GetGuildMemberColors() is { } colors)
            onlineIndicator.Color = guildMember.Online ? colors.PlayerStatusOnline : colors.PlayerStatusOffline;
    }
}
