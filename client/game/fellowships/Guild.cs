using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships.Trophies;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>All that the client knows about a fellowship. Most updates from the server replace the whole object.</summary>
public interface IGuild : IGuildInfo
{
    List<IGuildMember> Members { get; }

    string Description { get; }

    GuildAcquisition GuildAcquisition { get; }

    bool IsInvitationAllowed { get; }

    int Rank { get; }

    int Points { get; }

    int Level { get; }

    IReadOnlyList<ITrophy> Trophies { get; }

    List<GuildMembershipRequest> MembershipRequests { get; }

    void UpdateGuildLevel(int level);
}

public sealed class Guild(GuildVO vo) : GuildInfo(vo.id, vo.name, vo.banner), IGuild
{
    public List<IGuildMember> Members { get; } = [.. (vo.members ?? []).Select(member => new GuildMember(member))];

    public string Description { get; } = (vo.description ?? "").Replace('\r', '\n');

    public GuildAcquisition GuildAcquisition { get; } = GuildAcquisition.GetTypeForString(vo.member_acquisition_type);

    public bool IsInvitationAllowed => vo.invitation_allowed;

    public int Rank => vo.rank;

    public int Points => vo.points;

    public int Level { get; private set; } = vo.level;

    public IReadOnlyList<ITrophy> Trophies { get; } = [.. (vo.trophies ?? []).Select(trophy => new Trophy(trophy))];

    public List<GuildMembershipRequest> MembershipRequests { get; } =
    [
        .. (vo.applications ?? []).Concat<GuildMembershipRequestVO>(vo.invitations ?? [])
            .Select(request => new GuildMembershipRequest(request)),
    ];

    public void UpdateGuildLevel(int level) => Level = level;
}
