namespace Tessary.Client.Game.Research.Wonders;

public interface IRunesPhase : IPhase
{
    int NumInsertedRunes { get; }
}
