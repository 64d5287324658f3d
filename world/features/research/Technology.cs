namespace Tessary.World.Features;

/// <summary>A step of research, the same for both peoples.</summary>
/// <param name="Key">The technology's id without the prefix that names the people.</param>
internal sealed record Technology(int Chapter, string Key, string Name, string Description)
{
    /// <summary>
    /// The last column that the tutorial leads through. Up to here, technologies cost only knowledge points, which the tutorial
    /// gives.
    /// </summary>
    private const int LastInTutorial = 3;

    /// <summary>
    /// Prices climb steeply up to the first of these columns, and the need for knowledge points up to the second. After that,
    /// both rise gently.
    /// </summary>
    private const int LastSteepPrice = 12, LastSteepKnowledge = 15;

    /// <summary>Up to this column, technologies cost no goods but marble. Steel and planks are unlocked here.</summary>
    private const int LastWithMarbleAlone = 7;

    /// <summary>Up to this chapter, technologies cost fewer goods, because cities have only few manufactories.</summary>
    private const int LastWithFewGoods = 6;

    /// <summary>The technology's column in the research tree, counted from the left. The root is in column 0.</summary>
    public int Column { get; init; }

    /// <summary>The technologies of the previous column that must be researched first; all of them if none is named.</summary>
    public string[] After { get; init; } = [];

    /// <summary>
    /// The buildings that this technology unlocks, each with the first level that needs it. See also
    /// <see cref="Design.Technology"/>.
    /// </summary>
    public (string Design, int Level)[] Unlocks { get; init; } = [];

    /// <summary>The parts of the game that the technology opens; see <see cref="GameParts"/>.</summary>
    public string[] Opens { get; init; } = [];

    /// <summary>How many provinces must be completed before its chapter opens.</summary>
    public int Gate { get; init; }

    /// <summary>Names the entry in <see cref="FocusMarkers"/> whose tooltip draws attention to this technology.</summary>
    public string? Marker { get; init; }

    /// <summary>
    /// "scouting" or "tournament" makes the client list cheaper scouting, or the tournaments, among the technology's rewards.
    /// </summary>
    public string? Category { get; init; }

    /// <summary>
    /// Each city has a favoured good of each quality (1 to 3), which relics boost. This is the quality for which the technology
    /// shows the player that good; 0 for none.
    /// </summary>
    public int BonusGood { get; init; }

    public bool GivesExpansion { get; init; }

    /// <summary>Makes squads larger by <see cref="Research.SquadSizeStep"/>.</summary>
    public bool GivesSquadSize { get; init; }

    /// <summary>The class of the people's own troops that fights better from then on.</summary>
    public string? Drill { get; init; }

    /// <summary>The number of the ancient wonder whose runes can be gathered from then on.</summary>
    public int Wonder { get; init; }

    /// <summary>A spell that the academy can prepare from then on.</summary>
    public string? Spell { get; init; }

    /// <summary>A guest people's good that their portal can bring from then on.</summary>
    public string? PortalGood { get; init; }

    /// <summary>A portrait that the player may wear from then on.</summary>
    public string? Portrait { get; init; }

    /// <summary>Costs besides the usual ones, perhaps of a kind that diamonds cannot buy.</summary>
    public Amounts Extra { get; init; } = [];

    public int Knowledge => Column <= LastInTutorial
        ? Column
        : Chapter + Math.Min(Column, LastSteepKnowledge) + Math.Max(0, Column - LastSteepKnowledge) / 4;

    public Amounts Costs
    {
        get
        {
            if (Column <= LastInTutorial)
                return [];
            var scale = Column <= LastSteepPrice
                ? Column * Column * Column
                : LastSteepPrice * LastSteepPrice * LastSteepPrice + 250 * (Column - LastSteepPrice);
            var costs = new Amounts(Extra) { [Resources.Money] = 19 * scale, [Resources.Supplies] = 2 * scale };
            if (Chapter > 1)
                costs[Good.Of(Math.Clamp(Chapter / 2, 1, 3), Column <= LastWithMarbleAlone ? 1 : Column)
                    .Id] = Column * Column * (Chapter <= LastWithFewGoods ? 3 : 5) / 10;
            return costs;
        }
    }

    public Amounts GateReward => new() { [Resources.Money] = 2000 * Column, [Resources.Supplies] = 200 * Column };

    public string IdFor(People people) => $"{people.Id}_{Key}";
}
