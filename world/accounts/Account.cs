namespace Tessary.World.Accounts;

/// <param name="Id">The player's id in every world of the market.</param>
/// <param name="IsNamed">The player has chosen a name, which can be done once.</param>
internal sealed record Account(int Id, string Market, string Name, string? PasswordHash, bool IsGuest, bool IsNamed);
