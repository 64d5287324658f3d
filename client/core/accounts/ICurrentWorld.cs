namespace Tessary.Client.Core.Accounts;

/// <summary>The world that the player is logged into, with the secrets of that session.</summary>
public interface ICurrentWorld : IServer
{
    string CsfrToken { get; }

    IWorld World { get; }

    /// <summary>The account has no city here yet.</summary>
    bool NeedsRaceSelection { get; set; }

    string GameSessionId { get; }
}
