using Tessary.Api.Records;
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

    /// <summary>Null for someone who has left the fellowship.</summary>
    IGuildMember? GuildMember { get; }

    int TrophyGoblets { get; }
}

public sealed class TournamentContributor : ITournamentContributor
{
    public TournamentContributor(TournamentContributorVO vo, int rank, IGuildMember? guildMember)
    {
        BasePlayer = vo.player is null ? null : new BasePlayer(vo.player);
        Score = vo.score;
        Rank = rank;
        GuildMember = guildMember;
        TrophyGoblets = vo.trophyGoblets;
    }

    /// <summary>The fellowship's archive.</summary>
    public TournamentContributor(int score) => Score = score;

    public IBasePlayer? BasePlayer { get; }

    public int Score { get; }

    public int Rank { get; }

    public IGuildMember? GuildMember { get; }

    public int TrophyGoblets { get; }
}
