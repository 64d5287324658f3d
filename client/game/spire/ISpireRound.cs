namespace Tessary.Client.Game.Spire;

/// <summary>One time that a spire is or was open.</summary>
public interface ISpireRound
{
    int Index { get; }

    /// <summary>The fellowship's.</summary>
    int Orbs { get; }

    string Subtype { get; }

    SpireRoundType SpireRoundType { get; }
}
