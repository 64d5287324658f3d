namespace Tessary.World.Features;

/// <summary>The saved data of a player about the witch's cauldron.</summary>
internal sealed class Kettle
{
    /// <summary>Whether the player has received the first goblets and witch points.</summary>
    public bool IsWelcomed { get; set; }

    /// <summary>The week of the last brew; see <see cref="CauldronWeek.Number"/>.</summary>
    public long BrewedIn { get; set; } = -1;

    /// <summary>
    /// The last week in which the player was told that brewing has begun; see <see cref="CauldronWeek.Number"/>.
    /// </summary>
    public long BeginToldIn { get; set; } = -1;

    /// <summary>The last week in which the player was told that the time for improving potion effects is about to end.</summary>
    public long EndToldIn { get; set; } = -1;

    /// <summary>The brew that the player is drinking, goblet by goblet. Null if there is none.</summary>
    public Brew? Brew { get; set; }

    /// <summary>The result of the last goblet, until the player has confirmed it.</summary>
    public Goblet? Goblet { get; set; }

    public List<Potion> Potions { get; set; } = [];

    public int LastPotion { get; set; }

    /// <summary>The levels of potion effects, by the effects' ids. An effect without an entry is at the first level.</summary>
    public Dictionary<string, int> Levels { get; set; } = [];

    /// <summary>The witch points that the player has invested in the next level of each effect, by the effects' ids.</summary>
    public Dictionary<string, int> Invested { get; set; } = [];

    /// <summary>How often each resource was donated in the week <see cref="DonatedIn"/>.</summary>
    public Dictionary<string, int> Donations { get; set; } = [];

    public long DonatedIn { get; set; } = -1;
}

/// <summary>The brew in the player's goblets.</summary>
internal sealed class Brew
{
    /// <summary>The probability that a goblet triggers each potion effect, by the effects' ids.</summary>
    public Dictionary<string, double> Chances { get; set; } = [];

    public double CriticalChance { get; set; }

    public double StrengthFactor { get; set; } = 1;

    public double DurationFactor { get; set; } = 1;

    /// <summary>How full of ingredients the cauldron was, from 0 to 1.</summary>
    public double Thickness { get; set; }

    public int Fragments { get; set; }

    public int Premium { get; set; }

    /// <summary>How many goblets were filled.</summary>
    public int Goblets { get; set; }

    public int Left { get; set; }
}

/// <summary>The result of a goblet: a potion, or a refund of spell fragments.</summary>
internal sealed class Goblet
{
    public Potion? Potion { get; set; }

    /// <summary>A potion with the same effect that is already active. The player keeps one of the two.</summary>
    public Potion? Rival { get; set; }

    public int Refund { get; set; }

    public int PremiumRefund { get; set; }
}

/// <summary>A potion from one of the player's goblets.</summary>
/// <param name="Strength">By how much the potion improves something, as a fraction.</param>
internal sealed record Potion(int Id, string Effect, double Strength, int Seconds, bool IsCritical, long Ends);
