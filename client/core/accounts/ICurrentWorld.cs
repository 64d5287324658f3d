namespace Tessary.Client.Core.Accounts;

/// <summary>The world that the player is logged into, with the tokens of the session.</summary>
public interface ICurrentWorld : IServer
{
    string CsfrToken { get; }

    IWorld World { get; }

    /// <summary>Whether the player must still choose a race, because the account has no city in this world yet.</summary>
    bool NeedsRaceSelection { get; set; }

    string GameSessionId { get; }
}
