using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>A player's application to a fellowship, or a fellowship's invitation to a player.</summary>
public sealed class GuildMembershipRequest(GuildMembershipRequestVO vo)
{
    public enum Type
    {
        Application,
        Invitation,
    }

    public int Id => vo.id;

    /// <summary>The player who has sent the application or the invitation.</summary>
    public BasePlayer? Player { get; } = vo.player is { } player ? new BasePlayer(player) : null;

    public BasePlayer? InvitedPlayer { get; } =
        vo is GuildInvitationVO { invited_player: { } invited } ? new BasePlayer(invited) : null;

    public GuildInfo? GuildInfo { get; } = vo.guild_info is { } guild ? new GuildInfo(guild) : null;

    public DateTime CreatedAt { get; } = vo.created_at.ConvertFromServerTimeStamp();

    public Type RequestType => vo is GuildInvitationVO ? Type.Invitation : Type.Application;

    public bool ApplicationRejected => vo is GuildApplicationVO { rejected: true };

    public bool IsApplication => RequestType == Type.Application;

    public bool IsInvitation => RequestType == Type.Invitation;
}
