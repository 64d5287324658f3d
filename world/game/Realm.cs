using System.Collections.Immutable;
using Tessary.World.Accounts;
using Tessary.World.Content;
using Tessary.World.Hosting;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>The data and tools that services can use besides the player's city.</summary>
internal sealed record Realm(
    AccountStore Accounts, Addresses Addresses, TableShelf Tables, WorldTime Time, Origin Origin, Locals Locals)
{
    public int Seed => Origin.Seed;

    /// <summary>The rankings of all players, one for each world.</summary>
    public required RankingCache Rankings { get; init; }

    /// <summary>When each player was last told of changes, since the world was started.</summary>
    public ImmutableDictionary<(int PlayerId, string World), long> HeardAt { get; set; } = [];

    /// <summary>The shortest time between two announcements of events to a player, in seconds.</summary>
    public long PauseBetweenEvents { get; init; }

    /// <inheritdoc cref="WorldOptions.IntroductionsADay"/>
    public int IntroductionsADay { get; init; }

    /// <summary>Whether the real player with this id is online.</summary>
    public Predicate<int> IsOnline { get; init; } = _ => false;
}
