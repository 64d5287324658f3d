namespace Tessary.World.Features;

/// <summary>What is saved of the witch's cauldron in a player's city.</summary>
internal sealed class Kettle
{
    /// <summary>Whether the player has received the first goblets and witch points.</summary>
    public bool IsWelcomed { get; set; }

    /// <summary>The week of the last brew, as <see cref="CauldronWeek"/> counts them.</summary>
    public long BrewedIn { get; set; } = -1;

    /// <summary>
    /// The last week in which the player was told that brewing has begun, as <see cref="CauldronWeek"/> counts weeks.
    /// </summary>
    public long BeginToldIn { get; set; } = -1;

    /// <summary>The last week in which the player was told that the time for improving potion effects is about to end.</summary>
    public long EndToldIn { get; set; } = -1;

    /// <summary>The brew in the goblets, until the last one is drunk.</summary>
    public Brew? Brew { get; set; }

    /// <summary>The goblet that was drunk last, until the player has confirmed what came of it.</summary>
    public Goblet? Goblet { get; set; }

    public List<Potion> Potions { get; set; } = [];

    public int LastPotion { get; set; }

    /// <summary>The levels of potion effects, by the effects' ids. Effects at the first level are missing.</summary>
    public Dictionary<string, int> Levels { get; set; } = [];

    /// <summary>The witch points that the player has invested in the next level of each effect, by the effects' ids.</summary>
    public Dictionary<string, int> Invested { get; set; } = [];

    /// <summary>How often each resource was donated in the week <see cref="DonatedIn"/>.</summary>
    public Dictionary<string, int> Donations { get; set; } = [];

    public long DonatedIn { get; set; } = -1;
}

/// <summary>A brew in the goblets. Its chances stay as they were when it was brewed.</summary>
internal sealed class Brew
{
    /// <summary>How likely a goblet triggers each potion effect.</summary>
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

/// <summary>What came of a goblet: a potion, or fragments back.</summary>
internal sealed class Goblet
{
    public Potion? Potion { get; set; }

    /// <summary>A potion with the same effect that is at work already. The player keeps one of the two.</summary>
    public Potion? Rival { get; set; }

    public int Refund { get; set; }

    public int PremiumRefund { get; set; }
}

/// <summary>A potion effect at work in the city.</summary>
/// <param name="Strength">A fraction.</param>
internal sealed record Potion(int Id, string Effect, double Strength, int Seconds, bool IsCritical, long Ends);
