namespace Tessary.World.Features;

/// <summary>
/// What technologies cost. From the third chapter on, each chapter takes a little more knowledge than the one before, and its
/// technologies share it equally. The more knowledge a technology takes, and the later it comes, the more coins and supplies it
/// costs.
/// </summary>
internal static class TechnologyPrices
{
    /// <summary>
    /// The last column of the research tree that the tutorial covers. Up to this column, technologies cost only knowledge
    /// points.
    /// </summary>
    private const int LastInTutorial = 3;

    /// <summary>
    /// The last chapter in which prices rise from column to column, so that a new player can soon research something.
    /// </summary>
    private const int LastForBeginners = 2;

    /// <summary>
    /// Up to this column, marble is the only good that technologies cost. The next goods, steel and planks, are unlocked in this
    /// column.
    /// </summary>
    private const int LastWithMarbleAlone = 7;

    /// <summary>Up to this chapter, technologies cost fewer goods, because cities have only few manufactories.</summary>
    private const int LastWithFewGoods = 6;

    /// <summary>The price in knowledge points, by column.</summary>
    private static readonly int[] Knowledge = ShareKnowledge();

    public static int KnowledgeFor(Technology technology) => Knowledge[technology.Column];

    public static Amounts CostsOf(Technology technology)
    {
        var column = technology.Column;
        if (column <= LastInTutorial)
            return [];
        var scale = column * Math.Min(column * column, 8 * Knowledge[column]);
        var costs = new Amounts(technology.Extra) { [Resources.Money] = 19 * scale, [Resources.Supplies] = 2 * scale };
        if (technology.Chapter > 1)
            costs[Good.Of(Math.Clamp(technology.Chapter / 2, 1, 3), column <= LastWithMarbleAlone ? 1 : column)
                .Id] = column * column * (technology.Chapter <= LastWithFewGoods ? 3 : 5) / 10;
        return costs;
    }

    private static int[] ShareKnowledge()
    {
        var chapters = Technologies.All.ToLookup(technology => technology.Chapter);
        var knowledge = new int[Technologies.All[^1].Column + 1];
        foreach (var technology in Technologies.All)
        {
            var chapter = technology.Chapter;
            var column = technology.Column;
            var share = (80 + 13 * chapter) / chapters[chapter].Count();
            knowledge[column] = column <= LastInTutorial ? column
                : chapter <= LastForBeginners ? chapter + column

                // The later chapters have far fewer technologies. So the price rises by no more than half from column to column.
                : Math.Min(share, knowledge[column - 1] * 3 / 2);
        }

        return knowledge;
    }
}
