using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

public interface IGuildMember : IBasePlayer
{
    GuildRole Role { get; set; }

    int Rank { get; }

    int Score { get; }

    bool HasAncientWonder { get; }

    /// <summary>The seconds until this member can be helped again; negative once they are over.</summary>
    int NhCoolDown { get; }

    /// <summary>The seconds that remain to return this member's help for a bonus; negative once they are over.</summary>
    int NhBackCountDown { get; }

    bool Online { get; }

    bool HasPermission(GuildPermission permission);

    bool CanGiveBonusHelp();

    bool CanGiveNeighbourlyHelp();

    void SetNeighbourlyHelpCooldown(int seconds);
}
