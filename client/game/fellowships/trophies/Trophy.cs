using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed class Trophy(TrophyVO vo) : ITrophy
{
    public string Id { get; } = vo.id;

    public int Amount { get; } = vo.amount;
}
