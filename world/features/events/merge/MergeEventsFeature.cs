namespace Tessary.World.Features;

internal sealed class MergeEventsFeature : Feature
{
    public override IEnumerable<Theme> AddedThemes => MergeThemeTable.All;

    /// <summary>Tells the client which cells of the merge board have changed. Also sends all of the customers' orders.</summary>
    public override IEnumerable<ServerResponse> Gains(Turn turn)
    {
        var before = turn.Before.City.MergeBoard;
        var now = turn.City.MergeBoard;
        var changed = before.Pieces.Keys.Union(now.Pieces.Keys)
            .Where(position => before.Pieces.GetValueOrDefault(position) != now.Pieces.GetValueOrDefault(position)).Order()
            .ToList();
        if ((changed.Count == 0 && before.Orders.SequenceEqual(now.Orders))
            || EventPlayRules.ThemeOf(EventLine.Running(turn)) is not MergeTheme)
            return [];
        return
        [
            new ResponseMergeEventServiceUpdateBoard
            {
                ResponseData = MergeBoardRules.Describe(
                    turn, changed.Select(position => MergeBoardRules.Cell(position, now.Pieces.GetValueOrDefault(position)))),
            },
        ];
    }
}
