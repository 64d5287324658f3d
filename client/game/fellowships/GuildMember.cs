using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

public interface IGuildMember : IBasePlayer
{
    GuildRole Role { get; set; }

    int Rank { get; }

    int Score { get; }

    bool HasAncientWonder { get; }

    /// <summary>The seconds until the player can help this member again. 0 or less if this time is over.</summary>
    int NhCoolDown { get; }

    /// <summary>The seconds left to get a bonus for helping this member in return. 0 or less if there is no bonus.</summary>
    int NhBackCountDown { get; }

    bool Online { get; }

    bool HasPermission(GuildPermission permission);

    bool CanGiveBonusHelp();

    bool CanGiveNeighbourlyHelp();

    void SetNeighbourlyHelpCooldown(int seconds);
}

public sealed class GuildMember(GuildMembershipVO vo) : BasePlayer(vo.player), IGuildMember
{
    private readonly DateTime nhBackCountDown = EndOf((vo.player as GuildMemberVO)?.nhBackCountDown);
    private DateTime nhCoolDown = EndOf((vo.player as GuildMemberVO)?.nhCoolDown);

    public GuildRole Role { get; set; } = GuildRole.GetRoleForId(vo.role_id);

    public int Rank => vo.rank;

    public int Score => vo.score;

    public bool HasAncientWonder => vo.hasAncientWonder;

    public bool Online { get; } = vo.player is GuildMemberVO { online: true };

    public int NhCoolDown => SecondsUntil(nhCoolDown);

    public int NhBackCountDown => SecondsUntil(nhBackCountDown);

    public bool HasPermission(GuildPermission permission) => Role.HasPermission(permission);

    public bool CanGiveBonusHelp() => NhBackCountDown >= 1 && NhCoolDown < 1;

    public bool CanGiveNeighbourlyHelp() => NhBackCountDown < 1 && NhCoolDown < 1;

    public void SetNeighbourlyHelpCooldown(int seconds) => nhCoolDown = EndOf(seconds);

    private static DateTime EndOf(int? seconds) => seconds is { } left ? GameClock.UtcNow.AddSeconds(left) : DateTime.MinValue;

    private static int SecondsUntil(DateTime end) => int.CreateSaturating((end - GameClock.UtcNow).TotalSeconds);
}
