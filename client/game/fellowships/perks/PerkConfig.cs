using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

public sealed class PerkConfig(PerkConfigVO vo) : IPerkConfig
{
    public string Id => vo.id;

    public int Order => vo.order;

    public string Name => vo.name;

    public string Description => vo.description;

    public int MaxLevel => vo.maxLevel;
}
