using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Rounds;

public enum SpireRoundType
{
    Coming,
    Ended,
    Running,
    Last,
}

/// <summary>A period in which a spire is, was or will be open.</summary>
public interface ISpireRound
{
    int Index { get; }

    /// <summary>The orbs that the fellowship has collected in this round.</summary>
    int Orbs { get; }

    string Subtype { get; }

    SpireRoundType SpireRoundType { get; }
}

public abstract record SpireRound(SpireRoundType SpireRoundType, int Index, int Orbs, string Subtype) : ISpireRound
{
    protected SpireRound(SpireRoundType type, SpireRoundVO vo) : this(type, vo.index, vo.orbs, vo.subtype)
    {
    }
}
