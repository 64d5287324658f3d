namespace Tessary.Client.Game.Spire;

public interface ISpireRoundsModelGetter
{
    /// <summary>In the order received.</summary>
    IReadOnlyList<ISpireRound> GetSpireRounds();
}
