namespace Tessary.Client.Core.Accounts;

/// <summary>The player's id, race and name. They are empty until the start-up data has arrived, and again after logout.</summary>
public interface IPlayerIdentity
{
    int Id { get; }

    Race? Race { get; }

    string? Username { get; }

    bool IsNameChangeable { get; }
}
