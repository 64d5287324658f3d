using Tessary.World.Accounts;
using Tessary.World.Content;
using Tessary.World.Hosting;

namespace Tessary.World.Game;

/// <summary>What the services may use besides the player's city.</summary>
internal sealed record Realm(AccountStore Accounts, Addresses Addresses, TableShelf Tables, TimeProvider Clock, int Seed);
