namespace Tessary.World.Accounts;

/// <param name="Id">The player's id, which is the same on every game server.</param>
/// <param name="IsNamed">Whether the player has chosen a name. This is possible only once.</param>
internal sealed record Account(int Id, string Market, string Name, string? PasswordHash, bool IsGuest, bool IsNamed);
