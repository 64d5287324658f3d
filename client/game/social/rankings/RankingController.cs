/*
 * Turns ranking commands into server requests and routes the replies into the models. The request
 * methods for lists clear their model and then ask for the top 50 and, if the player's own rank is
 * known, for the ranks around it. That rank comes from an earlier RequestCurrentRank, so callers
 * who want the player's surroundings have to wait for its reply first. Replies arrive through the
 * subscriptions in SubscribeToBus, separately from the requests, and are assigned to a ranking by
 * the category name they carry.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>Requests the top of a ranking, and the entries around the player's own rank.</summary>
public sealed class RankingController(
    IRankingModelSetter<PlayerRanking> players, IRankingModelSetter<GuildRanking> guilds,
    IRankingModelSetter<TournamentRanking> tournaments, IRankingModelSetter<SpireRankingList> spires,
    IRankingModelSetter<FellowshipAdventureRanking> adventures, IDefaultRewardVOConverter rewards,
    ISpireRankingManipulator spireMembers, ICurrentRankDataProvider currentRanks,
    ICurrentRankingManipulator currentRanking, IRankingOverviewManipulator overview, IOwnPlayerModelDataProvider ownPlayer)
    : QuorController
{
    private const int TOP_RANKS_START = 1, TOP_RANKS_END = 50, RANKS_AROUND_OWN_RANK = 2, MAX_SEARCH_RESULTS = 200;
    private const string NAME_SEARCH_FILTER = "name";

    /// <summary>
    /// SetRanking merges entries by rank, so without clearing first, ranks that the new reply
    /// doesn't contain would stay in the list. Clearing fires no signal; views hear of the change
    /// when the reply is stored.
    /// </summary>
    public void RequestPlayerRanking()
    {
        players.ClearRankings();
        RequestRange(RankingType.Player);
    }

    public void RequestGuildRanking()
    {
        guilds.ClearRankings();
        RequestRange(RankingType.Fellowship);
    }

    public void RequestCurrentFellowshipAdventureRanking()
    {
        adventures.ClearRankings();
        RequestRange(RankingType.FellowshipAdventure);
    }

    /// <summary>
    /// Uses the same model as the current adventure, so clearing also keeps the entries of the two
    /// adventures from mixing.
    /// </summary>
    public void RequestPreviousFellowshipAdventureRanking()
    {
        adventures.ClearRankings();
        RequestRange(RankingType.PreviousFellowshipAdventure);
    }

    public void RequestCurrentSpireRankingList()
    {
        spires.ClearRankings();
        RequestRange(RankingType.Spire);
    }

    public void RequestPreviousSpireRankingList()
    {
        spires.ClearRankings();
        RequestRange(RankingType.PreviousSpire);
    }

    /// <summary>
    /// Needs neither a range nor clearing here: the reply goes as a whole to SetRanking of the
    /// spire manipulator.
    /// </summary>
    public void RequestSpireRanking() => MessageBus.SendBackendMessage(new RequestSpireRankingServiceGetRanking());

    public void RequestTournamentRanking()
    {
        tournaments.ClearRankings();
        RequestRange(RankingType.Tournament);
    }

    /// <summary>
    /// For the player ranking the points per category are requested in the same message, which is
    /// what fills the ranking overview. Other types have no such overview.
    /// </summary>
    public void RequestCurrentRank(RankingType type)
    {
        List<ServerRequest> requests = [new RequestRankingServiceGetRankingByType(type.GetName())];
        if (type == RankingType.Player)
            requests.Add(new RequestRankingServiceGetRankingOverview(ownPlayer.Id));
        MessageBus.SendBackendMessage([.. requests]);
    }

    /// <summary>
    /// The hits don't come back through the callback's arguments here but through the
    /// GetRankingList subscription, which hands them to SetSearchResult.
    /// </summary>
    public void SearchRanking(RankingType type, string text, IRequestCallback? callback) => MessageBus.SendBackendMessage(
        new BaseRequestCallback(callback),
        new RequestRankingServiceGetRankingList(type.GetName(), 0, MAX_SEARCH_RESULTS, text, NAME_SEARCH_FILTER));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseRankingServiceGetRankingOverview>(reply => overview.SetRankingOverview(reply.ResponseData));
        Subscribe<ResponseRankingServiceGetRankingByType>(reply => currentRanking.SetRanking(reply.ResponseData));
        Subscribe<ResponseRankingServiceGetRankingList>(reply => currentRanking.SetSearchResult(reply.ResponseData));
        Subscribe<ResponseSpireRankingServiceGetRanking>(reply => spireMembers.SetRanking(reply.ResponseData));
        // An update sent for the spire ranking is handled exactly like the answer to a request.
        Subscribe<ResponseSpireRankingServiceUpdateRanking>(reply => spireMembers.SetRanking(reply.ResponseData));
        Subscribe<ResponseRankingServiceGetRankingRange>(reply => OnGetRankingRange(reply.ResponseData));
    }

    /// <summary>
    /// Casts each record to the type that the category calls for. The first record of another type,
    /// or a null one, is reported and ends the loop, so the entries before it are still returned:
    /// if the third of five is wrong, two come back.
    /// </summary>
    private static List<TRank> Convert<TRecord, TRank>(List<RankingVO> records, Func<TRecord, TRank> convert)
        where TRecord : RankingVO
    {
        var converted = new List<TRank>();
        foreach (var record in records)
        {
            if (record is not TRecord expected)
            {
                ErrorTracking.RecordException(
                    "UnexpectedRanking", $"Expected {typeof(TRecord).Name} but received {record?.GetType().Name}");
                break;
            }

            converted.Add(convert(expected));
        }

        return converted;
    }

    /// <summary>
    /// An own rank of 100 leads to the ranges 1 to 50 and 98 to 102, and an own rank of 1 to 1 to
    /// 50 and 1 to 3, since the lower end is held at 1. Ranges may overlap, because the model keeps
    /// one entry per rank. Without a known rank only the top is requested.
    /// </summary>
    private void RequestRange(RankingType type)
    {
        List<ServerRequest> requests = [new RequestRankingServiceGetRankingRange(type.GetName(), TOP_RANKS_START, TOP_RANKS_END)];
        if (currentRanks.GetCurrentPlayerRank(type) is { Rank: var own })
            requests.Add(new RequestRankingServiceGetRankingRange(
                type.GetName(), Math.Max(own - RANKS_AROUND_OWN_RANK, 1), own + RANKS_AROUND_OWN_RANK));
        MessageBus.SendBackendMessage([.. requests]);
    }

    /// <summary>
    /// Runs once for each range reply, so a model can be filled in two steps and fire its signal
    /// twice. A reply without a list leaves the model untouched and fires nothing.
    /// </summary>
    private void OnGetRankingRange(RankingListVO list)
    {
        if (list.rankings is null)
            return;
        switch (RankingTypeNames.GetRankingType(list.category))
        {
            case RankingType.Player:
                players.SetRanking(Convert(list.rankings, (PlayerRankingVO record) => new PlayerRanking(record)));
                break;
            case RankingType.Fellowship:
                guilds.SetRanking(Convert(list.rankings, (GuildRankingVO record) => new GuildRanking(record)));
                break;
            // Both categories end in one model. Which of the two it holds depends on the last
            // request, not on anything stored with the entries.
            case RankingType.Spire or RankingType.PreviousSpire:
                spires.SetRanking(Convert(list.rankings, (GuildEventRankingVO record) => new SpireRankingList(record)));
                break;
            case RankingType.FellowshipAdventure or RankingType.PreviousFellowshipAdventure:
                adventures.SetRanking(Convert(
                    list.rankings,
                    (GuildEventRankingVO record) =>
                        new FellowshipAdventureRanking(record, rewards.ConvertRewards(record.rewards))));
                break;
            case RankingType.Tournament:
                tournaments.SetRanking(Convert(list.rankings, (TournamentRankingVO record) => new TournamentRanking(record)));
                break;
            // A category name missing from RankingTypeNames arrives here as Unknown, and no model
            // is changed.
            default:
                ErrorTracking.RecordException(
                    "UnknownRankingReceived", $"Type of ranking is not supported: {list.category}");
                break;
        }
    }
}
