using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentContributor : ITournamentContributor
{
    public TournamentContributor(TournamentContributorVO vo, int rank, IGuildMember? guildMember) =>
        (BasePlayer, Score, Rank, GuildMember, TrophyGoblets) =
            (vo.player is null ? null : new BasePlayer(vo.player), vo.score, rank, guildMember, vo.trophyGoblets);

    /// <summary>The archive.</summary>
    public TournamentContributor(int score) => Score = score;

    public IBasePlayer? BasePlayer { get; }

    public int Score { get; }

    public int Rank { get; }

    public IGuildMember? GuildMember { get; }

    public int TrophyGoblets { get; }
}
