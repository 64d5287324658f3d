using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>Says how often a fellowship has won a trophy.</summary>
public interface ITrophy
{
    string Id { get; }

    int Amount { get; }
}

public sealed class Trophy(TrophyVO vo) : ITrophy
{
    public string Id { get; } = vo.id;

    public int Amount { get; } = vo.amount;
}
