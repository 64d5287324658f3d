using System.Globalization;
using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Returns the rankings of players and fellowships.</summary>
internal static class RankingService
{
    private const string Players = "player", Fellowships = "guild", Tournament = "tournament", Spire = "spire",
        LastSpire = "previous_spire",
        Adventure = "guild_event", LastAdventure = "previous_guild_event";
    private const int MaxEntries = 200;

    public static CurrentRankVO GetRankingByType(Turn turn, RequestRankingServiceGetRankingByType request) =>
        new() { rankingType = request.type, currentRank = Own(turn, request.type) };

    public static RankingListVO GetRankingRange(Turn turn, RequestRankingServiceGetRankingRange request)
    {
        var first = Math.Max(request.min, 1);
        return ListOf(request.type, Page(turn, request.type, first - 1, request.max - first + 1));
    }

    public static RankingListVO GetRankingList(Turn turn, RequestRankingServiceGetRankingList request)
    {
        var size = Math.Clamp(request.entriesPerPage, 0, MaxEntries);
        var filter = (request.filter ?? "").Trim();
        if (filter == "")
            return ListOf(request.type, Page(turn, request.type, Math.Max(request.pageNumber, 0) * size, size));

        // Accents make no difference: "ibrahim" finds "İbrahim".
        bool Fits(string name) => name.Contains(filter, StringComparison.OrdinalIgnoreCase)
            || CultureInfo.InvariantCulture.CompareInfo.IndexOf(
                name, filter, CompareOptions.IgnoreCase | CompareOptions.IgnoreNonSpace) >= 0;

        var found = request.type switch
        {
            Players => turn.Players.Ranked().Index().Where(each => Fits(each.Item.Name)).Select(each => PlayerAt(turn, each)),
            Fellowships => from standing in FellowshipRecords.Standings(turn)
                           let fellowship = turn.Players.FindFellowship(standing.Fellowship)
                           where fellowship is not null && (Fits(fellowship.Name) || Fits(German.Of(fellowship.Name) ?? ""))
                           select FellowshipAt(turn, standing, fellowship),
            _ => Enumerable.Empty<RankingVO>(),
        };
        return ListOf(request.type, [.. found.Skip(Math.Max(request.pageNumber, 0) * size).Take(size)]);
    }

    public static List<RankingOverviewVO> GetRankingOverview(Turn turn, RequestRankingServiceGetRankingOverview request) =>
        turn.Players.Find(request.playerId) is null
            ? []
            : [.. Scores.Of(turn.For(request.playerId).City)
                .Select(part => new RankingOverviewVO { category = part.Key, score = part.Value })];

    public static PlayerNameSearchVO SearchPlayerByName(Turn turn, RequestOtherPlayerServiceSearchPlayerByName request) =>
        new()
        {
            requestedName = request.requestedName,
            playerName = turn.Players.Find((request.requestedName ?? "").Trim())?.Name
        };

    private static RankingVO? Own(Turn turn, string type) => type switch
    {
        Players => new RankingVO { rank = turn.Players.RankOf(turn.Player), points = turn.Player.Score },
        Tournament => TournamentRanks.Own(turn),
        Fellowships when FellowshipRecords.Standings(turn).Find(each => each.Fellowship == turn.Player.Fellowship)
            is { Rank: > 0 } standing => new RankingVO { rank = standing.Rank, points = standing.Points },
        Spire or LastSpire when SpirePage(turn, type).Find(each => each.guildInfo.id == turn.Player.Fellowship) is { } own =>
            new RankingVO { rank = own.rank, points = own.points },
        Adventure or LastAdventure when AdventureRanks.Records(turn, type == LastAdventure).Find(
            each => ((GuildEventRankingVO)each).guildInfo.id == turn.Player.Fellowship) is { } own =>
                new RankingVO { rank = own.rank, points = own.points },
        _ => null,
    };

    private static List<RankingVO> Page(Turn turn, string type, int start, int count)
    {
        count = Math.Clamp(count, 0, MaxEntries);
        return type switch
        {
            Players => [.. turn.Players.Ranked().Index().Skip(start).Take(count).Select(each => PlayerAt(turn, each))],
            Tournament => [.. TournamentRanks.Page(turn, start, count)],
            Fellowships =>
            [
                .. from standing in FellowshipRecords.Standings(turn).Skip(start).Take(count)
                   select FellowshipAt(turn, standing, turn.Players.FindFellowship(standing.Fellowship)!),
            ],
            Adventure or LastAdventure => [.. AdventureRanks.Records(turn, type == LastAdventure).Skip(start).Take(count)],
            Spire or LastSpire => [.. SpirePage(turn, type).Skip(start).Take(count)],
            _ => [],
        };
    }

    private static List<GuildEventRankingVO> SpirePage(Turn turn, string type)
    {
        var latest = turn.Calendar.Latest(Recurring.Spire);
        var isRunning = latest.End > turn.Now;
        if (isRunning == (type == Spire))
            return Standings(latest);
        return isRunning && latest.Number > 0 ? Standings(turn.Calendar.Get(Recurring.Spire, latest.Number - 1)) : [];

        List<GuildEventRankingVO> Standings(Occasion spire) =>
            [.. SpireFellows.Standings(turn, spire).Select((each, index) => new GuildEventRankingVO
        {
            rank = index + 1, points = each.Orbs, guildInfo = FellowshipRecords.InfoOf(turn, each.Fellowship), rewards = [],
        })];
    }

    private static RankingListVO ListOf(string type, List<RankingVO> entries) =>
        new() { category = type, length = entries.Count, rankings = entries };

    private static PlayerRankingVO PlayerAt(Turn turn, (int Index, Player Item) place) => new()
    {
        rank = place.Index + 1,
        points = place.Item.Score,
        player = PlayerRecords.Short(place.Item),
        guildInfo = turn.Players.FindFellowship(place.Item.Fellowship) is { } own ? FellowshipRecords.InfoOf(turn, own) : null,
    };

    private static GuildRankingVO FellowshipAt(Turn turn, (int Fellowship, int Rank, int Points) standing,
        Fellowship fellowship) => new()
        {
            rank = standing.Rank,
            points = standing.Points,
            guild_info = FellowshipRecords.InfoOf(turn, fellowship),
            member_count = fellowship.Members.Count,
            member_acquisition_type = fellowship.Admission,
        };
}
