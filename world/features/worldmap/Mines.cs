namespace Tessary.World.Features;

internal static class Mines
{
    private const int SecondsToFill = 8 * 3600;

    // These cells have a mine even in place of a computer-run city, because the tutorial shows mines there.
    private static readonly (int, int)[] First = [(1, -2), (-1, -2)];

    /// <summary>Whether a cell has a gold mine. Half the places for cities have one, until somebody settles there.</summary>
    public static bool IsAt(Turn turn, int column, int row)
    {
        var isFirst = First.Contains((column, row));
        return Territory.IsCity(column, row) && (isFirst || Territory.Lot(column, row, 0) % 2 == 0)
            && (turn.Players.At(column, row) is not { } settler || (isFirst && Locals.IsLocal(settler.Id)));
    }

    public static int SecondsLeft(City city, int column, int row) =>
        city.MinesEmptied.TryGetValue(KeyOf(column, row), out var due) && !Timeline.HasCome(due, city.Now)
            ? (int)(due - city.Now)
            : 0;

    public static Amounts YieldOf(City city, int column, int row) =>
        new() { [Resources.Money] = 400 * Research.ChapterOf(city) * (1 + Territory.Distance(column, row)) };

    public static void Empty(Turn turn, int column, int row)
    {
        var city = turn.City;
        if (!IsAt(turn, column, row) || !Scouting.IsKnown(city, column, row))
            throw new RefusalException("No mine", "There is no gold mine that you know of.");
        if (SecondsLeft(city, column, row) > 0)
            throw new RefusalException("Nothing there yet", "The miners have only just begun to fill their carts again.");
        Treasury.Collect(city, YieldOf(city, column, row));
        city.MinesEmptied[KeyOf(column, row)] = city.Now + SecondsToFill;
    }

    private static string KeyOf(int column, int row) => $"{column},{row}";
}
