using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<GuildBanner> GuildBannerEditWindow = Dialog<GuildBanner>.CreateNonModal("FellowshipBannerEdit");
    public static readonly Dialog<GuildBanner> GuildBannerEditContent =
        Dialog<GuildBanner>.CreateNonModal("FellowshipBannerEdit_content");
    public static readonly Dialog GuildEditWindow = Dialog.CreateNonModal("FellowshipEdit");
    public static readonly Dialog GuildEditWindowContent = Dialog.CreateNonModal("FellowshipEdit_content");
    public static readonly Dialog<object> GuildWindowMembers =
        Dialog<object>.CreateNonModal("FellowshipMembers_content"); // IGuild
    public static readonly Dialog GuildPerksWindowContent = Dialog.CreateNonModal("FellowshipPerks_content");
    public static readonly Dialog<object> GuildPlayerRequests =
        Dialog<object>.CreateNonModal("FellowshipPlayerRequests_content"); // IGuild
    public static readonly Dialog<IGuildMember> GuildChangeMemberStatusWindow =
        Dialog<IGuildMember>.CreateNonModal("FellowshipStatusChange");
    public static readonly Dialog GuildChangeMemberStatusWindowContent = Dialog.CreateNonModal("FellowshipStatusChange_content");
    public static readonly Dialog<BasePlayer> GuildTeaserContent = Dialog<BasePlayer>.CreateNonModal("FellowshipTeaser_content");
    public static readonly Dialog<IGuildInfo> ForeignGuildWindow = Dialog<IGuildInfo>.CreateNonModal("ForeignFellowship");
    public static readonly Dialog<object> ForeignGuildWindowMembers =
        Dialog<object>.CreateNonModal("ForeignFellowshipMembers_content"); // IGuild
    public static readonly Dialog<object> ForeignGuildWindowOverview =
        Dialog<object>.CreateNonModal("ForeignFellowshipOverview_content"); // IGuild
    public static readonly Dialog ApplyToSuggestedGuildDialog = Dialog.CreateNonModal("GuildApply");
    public static readonly Dialog ApplyToSuggestedGuildDialogContent = Dialog.CreateNonModal("GuildApply_content");
    public static readonly Dialog<object> GuildWindowMemberInvite = Dialog<object>.CreateNonModal("GuildInvite"); // IGuild
    public static readonly Dialog<object> GuildWindowMemberInviteContent =
        Dialog<object>.CreateNonModal("GuildInvite_content"); // IGuild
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
