using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The player has joined or left a fellowship, or the data of the player's fellowship has changed.</summary>
public sealed class OwnGuildChangedSignal : Signal<OwnGuildChangedSignal>;

/// <summary>The player has just joined a fellowship. Not fired when the game starts and the player is a member.</summary>
public sealed class UserJoinedGuildSignal : Signal<UserJoinedGuildSignal>;

public sealed class GuildMemberUpdatedSignal : Signal<GuildMemberUpdatedSignal, IGuildMember>;

/// <summary>A member was removed from the player's fellowship. The parameter is the player id of the member.</summary>
public sealed class GuildMemberRemovedSignal : Signal<GuildMemberRemovedSignal, int>;

public sealed class SuggestedPlayersUpdatedSignal : Signal<SuggestedPlayersUpdatedSignal, IReadOnlyList<PlayerRanking>>;

/// <summary>The applications to the player's fellowship, or its invitations, have changed.</summary>
public sealed class MembershipRequestsUpdatedSignal : Signal<MembershipRequestsUpdatedSignal>;

/// <summary>The player's own applications, or the invitations to the player, have changed.</summary>
public sealed class UserMembershipRequestsUpdatedSignal : Signal<UserMembershipRequestsUpdatedSignal>;

public sealed class GuildBannerDraftUpdatedSignal : Signal<GuildBannerDraftUpdatedSignal, GuildBanner>;

public sealed class ForeignGuildsUpdatedSignal : Signal<ForeignGuildsUpdatedSignal, IGuild>;

public sealed class SuggestedGuildsChangedSignal : Signal<SuggestedGuildsChangedSignal, IReadOnlyList<GuildRanking>>;

/// <summary>The player has applied to a fellowship or joined an open one. The parameter is the fellowship's id.</summary>
public sealed class GuildApplicationReceivedSignal : Signal<GuildApplicationReceivedSignal, int>;
