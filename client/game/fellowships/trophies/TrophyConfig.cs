using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed class TrophyConfig(TrophyConfigVO vo) : ITrophyConfig
{
    public string Id { get; } = vo.id;

    public string Name { get; } = vo.name;

    public int Order { get; } = vo.order;

    public int Requirement { get; } = vo.requirement;

    public string Description { get; } = vo.description;
}
