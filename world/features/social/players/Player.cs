namespace Tessary.World.Features;

/// <summary>What everybody may know of a player, no matter whether a person plays or the world does.</summary>
[SavedAs("Player")]
internal sealed class Player
{
    public int Id { get; set; }

    public string Name { get; set; } = "";

    public string Race { get; set; } = "";

    public string Portrait { get; set; } = "";

    public string CityName { get; set; } = "";

    public string ProfileText { get; set; } = "";

    public int Chapter { get; set; }

    /// <summary>Decides the player's rank.</summary>
    public int Score { get; set; }

    /// <summary>The id of the player's fellowship, or 0.</summary>
    public int Fellowship { get; set; }

    public bool HasWonder { get; set; }

    public bool IsGuest { get; set; }

    /// <summary>The day on which the player last did something, in Unix seconds.</summary>
    public long LastSeen { get; set; }

    /// <summary>Where the city lies, as a number in <see cref="Sites"/>.</summary>
    public int Site { get; set; }
}
