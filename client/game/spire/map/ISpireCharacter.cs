namespace Tessary.Client.Game.Spire.Map;

/// <summary>The player's figure on the map. While it walks it takes no other errand, and forgets what was to follow that one.</summary>
public interface ISpireCharacter
{
    /// <summary>It stops before whoever waits at the point.</summary>
    void MoveNextTo(int encounterId, Action callback);

    void MoveOntoEncounter(int encounterId, Action callback);
}
