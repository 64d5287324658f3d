using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

public sealed class DisbandGuildCommand : Command;

public sealed class LeaveGuildCommand : Command;

public sealed class RefreshOwnGuildCommand : Command;

public sealed class GetSuggestedPlayersForGuildCommand : Command;

public sealed class InvitePlayerToGuildCommand : Command<IBasePlayer>;

// The number in the next six commands is the id of an application or invitation.
public sealed class AcceptApplicationCommand : Command<int, IRequestCallback?>;

public sealed class AcceptInvitationCommand : Command<int, IRequestCallback?>;

public sealed class WithdrawApplicationCommand : Command<int, IRequestCallback?>;

public sealed class DisinviteCommand : Command<int, IRequestCallback?>;

public sealed class RejectApplicationCommand : Command<int, IRequestCallback?>;

public sealed class DeclineInvitationCommand : Command<int, IRequestCallback?>;

public sealed class RequestUserMembershipsCommand : Command<IRequestCallback?>;

public sealed class EditGuildCommand : Command<EditGuildParameter, IRequestCallback?>;

/// <summary>Removes a member from the fellowship. The number is the id of the member.</summary>
public sealed class KickMemberCommand : Command<int, IRequestCallback?>;

/// <summary>Gives a member another role. The number is the id of the member.</summary>
public sealed class ChangeMemberRoleCommand : Command<int, GuildRole, IRequestCallback?>;

public sealed class UpdateBannerDraftCommand : Command<GuildBanner>;

public sealed class ResetBannerDraftCommand : Command;

public sealed class LoadGuildCommand : Command<IGuildInfo>;

public sealed class GetSuggestedGuildsCommand : Command;

public sealed class ApplyToGuildCommand : Command<IGuild, IRequestCallback?>;

public sealed class FoundGuildCommand : Command<EditGuildParameter, IRequestCallback?>;

/// <summary>Opens the window of the given fellowship or, for null, the window for finding a fellowship.</summary>
public sealed class OpenGuildWindowCommand : Command<IGuildInfo?>;
