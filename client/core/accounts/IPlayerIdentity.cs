namespace Tessary.Client.Core.Accounts;

/// <summary>Who is signed in. Zero and null until the start-up data is in, and again after logout.</summary>
public interface IPlayerIdentity
{
    int Id { get; }

    Race? Race { get; }

    string? Username { get; }

    bool IsNameChangeable { get; }
}
