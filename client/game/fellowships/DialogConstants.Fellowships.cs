using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<GuildBanner> GuildBannerEditWindow = Dialog<GuildBanner>.CreateNonModal("FellowshipBannerEdit");
    public static readonly Dialog<GuildBanner> GuildBannerEditContent =
        Dialog<GuildBanner>.CreateNonModal("FellowshipBannerEdit_content");
    public static readonly Dialog GuildEditWindow = Dialog.CreateNonModal("FellowshipEdit");
    public static readonly Dialog GuildEditWindowContent = Dialog.CreateNonModal("FellowshipEdit_content");
    public static readonly Dialog<IGuild> GuildWindowMembers =
        Dialog<IGuild>.CreateNonModal("FellowshipMembers_content");
    public static readonly Dialog GuildPerksWindowContent = Dialog.CreateNonModal("FellowshipPerks_content");
    public static readonly Dialog<IGuild> GuildPlayerRequests =
        Dialog<IGuild>.CreateNonModal("FellowshipPlayerRequests_content");
    public static readonly Dialog<IGuildMember> GuildChangeMemberStatusWindow =
        Dialog<IGuildMember>.CreateNonModal("FellowshipStatusChange");
    public static readonly Dialog GuildChangeMemberStatusWindowContent = Dialog.CreateNonModal("FellowshipStatusChange_content");
    public static readonly Dialog<BasePlayer> GuildTeaserContent = Dialog<BasePlayer>.CreateNonModal("FellowshipTeaser_content");
    public static readonly Dialog<IGuildInfo> ForeignGuildWindow = Dialog<IGuildInfo>.CreateNonModal("ForeignFellowship");
    public static readonly Dialog<IGuild> ForeignGuildWindowMembers =
        Dialog<IGuild>.CreateNonModal("ForeignFellowshipMembers_content");
    public static readonly Dialog<IGuild> ForeignGuildWindowOverview =
        Dialog<IGuild>.CreateNonModal("ForeignFellowshipOverview_content");
    public static readonly Dialog ApplyToSuggestedGuildDialog = Dialog.CreateNonModal("GuildApply");
    public static readonly Dialog ApplyToSuggestedGuildDialogContent = Dialog.CreateNonModal("GuildApply_content");
    public static readonly Dialog<IGuild> GuildWindowMemberInvite = Dialog<IGuild>.CreateNonModal("GuildInvite");
    public static readonly Dialog<IGuild> GuildWindowMemberInviteContent =
        Dialog<IGuild>.CreateNonModal("GuildInvite_content");
    public static readonly Dialog NoGuildWindow = Dialog.CreateNonModal("NoFellowship");
    public static readonly Dialog<IBasePlayer> OtherPlayerInviteToGuildTeaserWindow =
        Dialog<IBasePlayer>.CreateNonModal("OtherPlayerInviteToFellowshipTeaserWindow");
    public static readonly Dialog OwnGuildWindow = Dialog.CreateNonModal("OwnFellowship");
    public static readonly Dialog OwnGuildWindowOverview = Dialog.CreateNonModal("OwnFellowshipOverview_content");
    public static readonly Dialog FellowshipExperienceTooltip = Dialog.CreateNonModal("FellowshipExperienceTooltip");
    public static readonly Dialog GuildMemberContextTooltip = Dialog.CreateNonModal("GuildMemberContextTooltip");
    public static readonly Dialog NHCooldownInfoTooltip = Dialog.CreateNonModal("NHCooldownInfoTooltip");
    public static readonly Dialog<TextWithIconTooltipParams> PerkNextLevelTooltip =
        Dialog<TextWithIconTooltipParams>.CreateNonModal("PerkNextLevelTooltip");
}
