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

    public override void CatchUp(Turn turn)
    {
        var city = turn.City;
        var today = turn.Now / Day;
        if (Locals.IsLocal(turn.PlayerId) || city.LastShareDay == today
            || Perk.AmountFor(turn, turn.Player, Perk.Knowledge) is not (> 0 and var share))
            return;
        city.LastShareDay = today;
        city.Stock.Add(Wonders.FreeKnowledge, share);
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        turn.Players.FindFellowship(turn.Player.Fellowship) is { } own
        ? [new ResponseGuildProgressionServiceGetOverview { ResponseData = Progression.Describe(turn, own) }]
        : [];
}
