using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class PerksFeature : Feature
{
    private const int Day = 86_400;

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("guild.Perks", Perk.All.Select((perk, order) => new PerkConfigVO
        {
            id = perk.Id,
            order = order,
            name = perk.Name,
            description = perk.Description,
            maxLevel = perk.Amounts.Length,
        })),
    ];

    /// <summary>Gives the player the knowledge that the fellowship shares, for each day since the last call.</summary>
    public override void CatchUp(Turn turn)
    {
        var city = turn.City;
        var today = turn.Now / Day;
        if (Locals.IsLocal(turn.PlayerId) || city.LastShareDay == today)
            return;
        if (Perk.AmountFor(turn, turn.Player, Perk.Knowledge) is not (> 0 and var share))
        {
            // The fellowship may still get the perk today.
            city.LastShareDay = today - 1;
            return;
        }

        var joined = turn.Players.FindFellowship(turn.Player.Fellowship)!.Joined.GetValueOrDefault(turn.PlayerId, turn.Now);
        var lastDay = city.LastShareDay == 0 ? today - 1 : Math.Max(city.LastShareDay, joined / Day - 1);
        city.LastShareDay = today;
        city.Stock.Add(Wonders.FreeKnowledge, share * (int)(today - lastDay));
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        turn.Players.FindFellowship(turn.Player.Fellowship) is { } own
        ? [new ResponseGuildProgressionServiceGetOverview { ResponseData = Progression.Describe(turn, own) }]
        : [];
}
