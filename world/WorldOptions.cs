namespace Tessary.World;

public sealed record WorldOptions
{
    /// <summary>Where the programs keep the player's data. Tests are barred from it.</summary>
    public static string UserDataFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Tessary");

    /// <summary>Where the world keeps what it remembers. Without a folder it lives in memory until it is disposed of.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The loopback port; 0 takes any free one.</summary>
    public int Port { get; init; }

    /// <summary>A port that is open already, in place of <see cref="Port"/>. The world takes it over.</summary>
    public WorldDoor? Door { get; init; }

    /// <summary>Runs every timer of the game, the socket's heart-beats and the delays of the fault switches.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>
    /// Decides everything that is left to chance in a new world; a saved one keeps its own. Tokens and salts never depend on it.
    /// </summary>
    public int Seed { get; init; } = Random.Shared.Next();

    /// <summary>The subtype of the currency event that a new world begins with; see <see cref="CurrencyEvents"/>.</summary>
    public string? FirstEvent { get; init; }

    /// <summary>
    /// How long a player is left in peace after hearing of an event. Without a pause they hear of all that are on at once.
    /// </summary>
    public TimeSpan PauseBetweenEvents { get; init; }

    /// <summary>How many events are introduced to a player on one day. Others that are on begin without a word.</summary>
    public int IntroductionsADay { get; init; } = int.MaxValue;

    public static IEnumerable<string> CurrencyEvents => Calendar.CurrencyEvents.Select(each => each.SubType);

    /// <summary>Applies to cities founded from now on; those that exist stay as they are.</summary>
    public StartingWorld StartingWorld { get; init; }

    /// <summary>Hears of failures of the world itself, on any thread. The client sees each of them as status 500.</summary>
    public Action<Exception>? OnFailure { get; init; }

    /// <summary>Looks at what a request has done, on any thread.</summary>
    internal Action<Turn, ServerRequest>? OnCarriedOut { get; init; }
}
