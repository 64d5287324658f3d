using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>A fellow who has won points, or the fellowship's archive, which has neither player nor rank.</summary>
public interface ITournamentContributor
{
    IBasePlayer? BasePlayer { get; }

    int Score { get; }

    /// <summary>From 1.</summary>
    int Rank { get; }

    /// <summary>None for someone who has left the fellowship.</summary>
    IGuildMember? GuildMember { get; }

    int TrophyGoblets { get; }
}
