using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Perks;

public interface IPerkConfig
{
    string Id { get; }

    /// <summary>The perk's position in the list of perks.</summary>
    int Order { get; }

    string Name { get; }

    string Description { get; }

    int MaxLevel { get; }
}

public sealed class PerkConfig(PerkConfigVO vo) : IPerkConfig
{
    public string Id => vo.id;

    public int Order => vo.order;

    public string Name => vo.name;

    public string Description => vo.description;

    public int MaxLevel => vo.maxLevel;
}
