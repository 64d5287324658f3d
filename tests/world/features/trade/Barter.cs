using System.Runtime.CompilerServices;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>
/// A feature as small as they come: one player's coins for another's supplies, and a ledger that everybody sees.
/// </summary>
internal sealed class Barter : Feature
{
    public override IEnumerable<ServerResponse> Totals(Turn turn) => turn.Shared<Ledger>() is { Entries.Count: > 0 } ledger
        ? [new ResponseRankingServiceGetGuildRange { ResponseData = new RankingListVO { length = ledger.Entries.Count } }]
        : [];

    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        occasion.Kind == Recurring.Challenge ? new SeasonalEventVO { name = "The Great Barter" } : null;

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Traded)
            turn.Shared<Ledger>().Entries.Add($"heard of {turn.PlayerId}");
    }

    [ModuleInitializer]
    internal static void Announce() => Discovery.Assemblies.Add(typeof(Barter).Assembly);

    [SavedAs("Ledger")]
    internal sealed class Ledger
    {
        public List<string> Entries { get; set; } = [];
    }
}

/// <summary>Answers requests that the client has but never sends.</summary>
internal static class BarterService
{
    public static RankingListVO Trade(Turn turn, RequestRankingServiceGetPlayerRange request)
    {
        var (partner, amount) = (turn.For(request.min), request.max);
        turn.Shared<Barter.Ledger>().Entries.Add($"{turn.PlayerId} to {partner.PlayerId}");
        Treasury.Pay(turn.City, "money", amount);
        Treasury.Receive(partner.City, "money", amount);
        Treasury.Pay(partner.City, "supplies", amount);
        Treasury.Receive(turn.City, "supplies", amount);
        turn.Did(new Traded("money", amount));
        return new RankingListVO();
    }

    /// <summary>Looks at another player's city.</summary>
    public static void Look(Turn turn, RequestBattleServiceSurrender request) => _ = turn.For(request.battleId).City.Buildings;
}
