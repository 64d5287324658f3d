namespace Tessary.World;

public sealed record WorldOptions
{
    /// <summary>The folder in which the game and the world save the player's data by default. Tests must not use it.</summary>
    public static string UserDataFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Tessary");

    /// <summary>The folder in which the world is saved. If null, the world exists only in memory.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The loopback port; 0 takes any free one.</summary>
    public int Port { get; init; }

    /// <summary>
    /// A port that is open already, to be used instead of <see cref="Port"/>. The world closes it when it stops.
    /// </summary>
    public WorldDoor? Door { get; init; }

    /// <summary>The clock for all timers of the game, the heartbeats of sockets and the delays of simulated faults.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The seed for the game's random numbers in a new world. A saved world keeps its own seed.</summary>
    public int Seed { get; init; } = Random.Shared.Next();

    /// <summary>The event that a new world begins with: one of <see cref="CurrencyEvents"/>, such as "theater_zodiac".</summary>
    public string? FirstEvent { get; init; }

    /// <summary>
    /// The shortest time between two announcements of events to a player. If zero, all running events are announced together.
    /// </summary>
    public TimeSpan PauseBetweenEvents { get; init; }

    /// <summary>How many events are announced to a player on one day. Further events begin without an announcement.</summary>
    public int IntroductionsADay { get; init; } = int.MaxValue;

    public static IEnumerable<string> CurrencyEvents => Calendar.CurrencyEvents.Select(each => each.SubType);

    /// <summary>The city that new players begin with. Existing cities do not change.</summary>
    public StartingWorld StartingWorld { get; init; }

    /// <summary>
    /// Called on any thread when something unexpected fails in the world. If a request has failed, its client gets status 500.
    /// </summary>
    public Action<Exception>? OnFailure { get; init; }

    /// <summary>Called on any thread after each request that was carried out.</summary>
    internal Action<Turn, ServerRequest>? OnCarriedOut { get; init; }
}
