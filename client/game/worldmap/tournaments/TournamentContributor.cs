using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>A source of the fellowship's tournament points, usually a player.</summary>
public interface ITournamentContributor
{
    IBasePlayer? BasePlayer { get; }

    int Score { get; }

    /// <summary>The first rank is 1.</summary>
    int Rank { get; }

    /// <summary>Null if the player has left the fellowship.</summary>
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

    /// <summary>Creates an entry without a player, for points that the fellowship saved in earlier tournaments.</summary>
    public TournamentContributor(int score) => Score = score;

    public IBasePlayer? BasePlayer { get; }

    public int Score { get; }

    public int Rank { get; }

    public IGuildMember? GuildMember { get; }

    public int TrophyGoblets { get; }
}
