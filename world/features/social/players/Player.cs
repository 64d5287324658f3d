namespace Tessary.World.Features;

/// <summary>What all players can see of a player, real or computer-run.</summary>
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

    /// <summary>The ranking points, which decide the player's rank.</summary>
    public int Score { get; set; }

    /// <summary>The id of the player's fellowship, or 0.</summary>
    public int Fellowship { get; set; }

    public bool HasWonder { get; set; }

    public bool IsGuest { get; set; }

    /// <summary>The start of the day on which the player last played, in Unix seconds.</summary>
    public long LastSeen { get; set; }

    /// <summary>The number of the city's place in the world. See <see cref="Sites"/>.</summary>
    public int Site { get; set; }
}
