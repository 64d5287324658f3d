using Tessary.World.Accounts;
using Tessary.World.Content;
using Tessary.World.Hosting;
using Tessary.World.Storage;

namespace Tessary.World.Game;

/// <summary>What the services may use besides the player's city.</summary>
internal sealed record Realm(
    AccountStore Accounts, Addresses Addresses, TableShelf Tables, WorldTime Time, Origin Origin, Locals Locals)
{
    public int Seed => Origin.Seed;

    /// <summary>Everybody who lives in a world.</summary>
    public required Rolls Rolls { get; init; }

    /// <summary>In seconds.</summary>
    /// <inheritdoc cref="WorldOptions.PauseBetweenEvents"/>
    public long PauseBetweenEvents { get; init; }

    /// <inheritdoc cref="WorldOptions.IntroductionsADay"/>
    public int IntroductionsADay { get; init; }

    /// <summary>Whether a person of that id is playing just now.</summary>
    public Predicate<int> IsOnline { get; init; } = _ => false;
}
