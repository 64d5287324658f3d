using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's fellowship was set, left or changed.</summary>
public sealed class OwnGuildChangedSignal : Signal<OwnGuildChangedSignal>;

/// <summary>The player has just joined a fellowship. Not fired when the game starts and the player is a member.</summary>
public sealed class UserJoinedGuildSignal : Signal<UserJoinedGuildSignal>;

public sealed class GuildMemberUpdatedSignal : Signal<GuildMemberUpdatedSignal, IGuildMember>;

/// <summary>The id of the player who was a member.</summary>
public sealed class GuildMemberRemovedSignal : Signal<GuildMemberRemovedSignal, int>;

public sealed class SuggestedPlayersUpdatedSignal : Signal<SuggestedPlayersUpdatedSignal, IReadOnlyList<PlayerRanking>>;

/// <summary>The applications to the player's fellowship, or its invitations, have changed.</summary>
public sealed class MembershipRequestsUpdatedSignal : Signal<MembershipRequestsUpdatedSignal>;

/// <summary>The player's own applications, and the invitations to the player.</summary>
public sealed class UserMembershipRequestsUpdatedSignal : Signal<UserMembershipRequestsUpdatedSignal>;

public sealed class GuildBannerDraftUpdatedSignal : Signal<GuildBannerDraftUpdatedSignal, GuildBanner>;

public sealed class ForeignGuildsUpdatedSignal : Signal<ForeignGuildsUpdatedSignal, IGuild>;

public sealed class SuggestedGuildsChangedSignal : Signal<SuggestedGuildsChangedSignal, IReadOnlyList<GuildRanking>>;

/// <summary>The player has applied to the fellowship with this id or, if it is open to all, has joined it.</summary>
public sealed class GuildApplicationReceivedSignal : Signal<GuildApplicationReceivedSignal, int>;
