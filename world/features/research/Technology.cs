namespace Tessary.World.Features;

/// <summary>A step of research, the same for both peoples.</summary>
/// <param name="Key">Its id without the people's prefix.</param>
/// <param name="Column">Its place in the tree from the left; the root's is 0.</param>
/// <param name="Unlocks">Designs, each with the level from which on it waits for this step.</param>
internal sealed record Technology(string Key, string Name, string Description, int Column, (string Design, int Level)[] Unlocks)
{
    private const int ColumnsPerChapter = 4;

    public bool GivesExpansion { get; init; }

    public bool IsBonusGood { get; init; }

    /// <summary>The parts of the game that it opens; see <see cref="GameParts"/>.</summary>
    public string[] Opens { get; init; } = [];

    public int Chapter => Math.Max(1, (Column + ColumnsPerChapter - 1) / ColumnsPerChapter);

    /// <summary>The first three columns together stay within what the tutorial hands out.</summary>
    public int Knowledge => Column <= 3 ? Column : 2 * Column - 3;

    public Amounts Costs
    {
        get
        {
            var scale = Column * Column * Column;
            var costs = new Amounts { [Resources.Money] = 25 * scale, [Resources.Supplies] = 2 * scale };
            if (Chapter > 1)
                costs[Good.Of(Chapter < 4 ? 1 : Chapter - 2, Column).Id] = Column * Column / 2;
            return costs;
        }
    }

    public string IdFor(People people) => $"{people.Id}_{Key}";
}
