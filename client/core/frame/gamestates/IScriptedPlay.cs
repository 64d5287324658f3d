namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>The state of the tutorial, in which a script leads a new player through the game.</summary>
public interface IScriptedPlay
{
    bool IsActive { get; }

    /// <summary>Whether the player has finished the tutorial, but the server has not confirmed this yet.</summary>
    bool IsFinished { get; }

    /// <summary>Whether the current session began with the tutorial.</summary>
    bool WasActive { get; }
}
