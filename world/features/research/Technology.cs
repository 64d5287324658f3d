namespace Tessary.World.Features;

/// <summary>A step of research, the same for both peoples.</summary>
/// <param name="Key">Its id without the people's prefix.</param>
internal sealed record Technology(int Chapter, string Key, string Name, string Description)
{
    /// <summary>
    /// The tutorial leads through the columns up to that one. It hands out the knowledge for all of them, and takes nothing else.
    /// </summary>
    private const int LastInTutorial = 3;

    /// <summary>Up to that column prices climb steeply, and knowledge up to the other; from then on both rise gently.</summary>
    private const int LastSteepPrice = 12, LastSteepKnowledge = 15;

    /// <summary>Up to that column, marble is the only good of the first quality that every city can have made.</summary>
    private const int LastWithMarbleAlone = 7;

    /// <summary>Up to that chapter a city has few manufactories, and so its technologies ask for fewer goods.</summary>
    private const int LastWithFewGoods = 6;

    /// <summary>Its place in the tree from the left; the root's is 0.</summary>
    public int Column { get; init; }

    /// <summary>The technologies of the column before that it needs; all of them if none is named.</summary>
    public string[] After { get; init; } = [];

    /// <summary>
    /// Designs, each with the level from which on it waits for this step. See also <see cref="Design.Technology"/>.
    /// </summary>
    public (string Design, int Level)[] Unlocks { get; init; } = [];

    /// <summary>The parts of the game that it opens; see <see cref="GameParts"/>.</summary>
    public string[] Opens { get; init; } = [];

    /// <summary>How many provinces must be completed before its chapter opens.</summary>
    public int Gate { get; init; }

    /// <summary>A subject that is worth pointing out in the tree; see <see cref="FocusMarkers"/>.</summary>
    public string? Marker { get; init; }

    /// <summary>"scouting" or "tournament", if the client knows by that word what the technology brings.</summary>
    public string? Category { get; init; }

    /// <summary>The quality whose favoured good is produced more easily from then on.</summary>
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
