using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>A player's board of packages. The player sees what is in them before they are closed and shuffled.</summary>
internal sealed class ShuffleBoard
{
    public const string OfSpecial = "shuffle_event_special_package";

    public const string Double = "special_package_double_reward", Reveal = "special_package_reveal",
        Shuffle = "special_package_shuffle";

    private const int Revealed = 2;

    /// <summary>A board has one random reward of each of these rows, and all rewards of <see cref="Always"/>.</summary>
    private static readonly Reward[][] Others =
    [
        [Reward.Flexible("coins"), Reward.Flexible("supplies"), Reward.Flexible("goods")],
        [Reward.Of(Resources.Knowledge, 4), Reward.Kit("tome_trade"), Reward.Of(Resources.Premium, 30),
            new(EventChest.Exclusive, EventChest.Exclusive)],
        [new(OfSpecial, Double), new(OfSpecial, Reveal), new(OfSpecial, Shuffle)],
    ];

    private static readonly Reward[] Always =
    [
        Reward.Of(EventChest.Payback, 1), Reward.Of(EventChest.Payback, 1), Reward.Of(EventChest.Payback, 2),
            Reward.Of(EventChest.Payback, 4),
        Reward.Of(ShuffleTheme.SecondCurrency, 2), Reward.Of(ShuffleTheme.SecondCurrency, 4),
    ];

    public List<ShufflePackage> Packages { get; set; } = [];

    /// <summary>Whether the packages still lie open, and wait to be shuffled.</summary>
    public bool CanShuffle { get; set; }

    /// <summary>How many boards the player has shuffled. Every third board has a <see cref="Bonus"/>.</summary>
    public int Shuffles { get; set; }

    /// <summary>Whether the next package gives twice as much.</summary>
    public bool IsDouble { get; set; }

    /// <summary>How many extra points each package with points gives: 1 on every third board, else 0.</summary>
    public int Bonus => (CanShuffle ? Shuffles + 1 : Shuffles) % 3 == 0 ? 1 : 0;

    public void LayOut(Random chance)
    {
        Packages = [.. Always.Concat(Others.Select(choice => choice[chance.Next(choice.Length)])).OrderBy(_ => chance.Next())
            .Select(reward => new ShufflePackage { Reward = reward })];
        CanShuffle = true;
    }

    public void Mix(Random chance)
    {
        Packages = [.. Packages.OrderBy(_ => chance.Next())];
        Packages.ForEach(package => package.State = ShufflePackage.Hidden);
        CanShuffle = false;
        Shuffles++;
    }

    /// <summary>Shows what is in some of the closed packages.</summary>
    public void Look(Random chance)
    {
        foreach (var package in Packages.Where(package => package.IsSecret).OrderBy(_ => chance.Next()).Take(Revealed).ToList())
            package.IsRevealed = true;
    }
}

internal sealed class ShufflePackage
{
    public const string Preview = "preview", Hidden = "hidden", Collected = "collected";

    public Reward Reward { get; set; } = Reward.Of(EventChest.Payback, 1);

    public string State { get; set; } = Preview;

    public bool IsRevealed { get; set; }

    public bool IsDoubled { get; set; }

    [JsonIgnore]
    public bool IsSecret => State == Hidden && !IsRevealed;
}
