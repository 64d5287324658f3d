namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>Whether a script leads the player through the game, as it does a newcomer.</summary>
public interface IScriptedPlay
{
    bool IsActive { get; }

    /// <summary>The player has reached its end, even if the server does not know it yet.</summary>
    bool IsFinished { get; }

    /// <summary>At any time since the program started.</summary>
    bool WasActive { get; }
}
