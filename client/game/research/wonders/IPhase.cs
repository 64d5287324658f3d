namespace Tessary.Client.Game.Research.Wonders;

/// <summary>What an ancient wonder waits for before its next level.</summary>
public interface IPhase;
