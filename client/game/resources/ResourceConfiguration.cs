using Tessary.Api.Records;

namespace Tessary.Client.Game.Resources;

/// <summary>The static data of one resource type.</summary>
public interface IResourceConfiguration
{
    ResourceType ResourceType { get; }

    string? Description { get; }

    /// <summary>The base price in diamonds for each unit of the resource that the player lacks for a purchase.</summary>
    float Ratio { get; }

    /// <summary>Like <see cref="Ratio"/>, but for payments in the spire's diplomacy.</summary>
    float Ratio2 { get; }

    bool IsTradeable { get; }

    bool IsCapped { get; }

    /// <summary>The translated name.</summary>
    string? Name { get; }

    int Quality { get; }

    /// <summary>The position among the goods of the same quality.</summary>
    int Chain { get; }

    ResourceCategory Category { get; }

    void SetName(string name);
}

/// <summary>The static data of one resource type. Sorts by category, then quality, then <see cref="Chain"/>.</summary>
public sealed class ResourceConfiguration(GoodConfigurationVO vo) : IResourceConfiguration, IComparable<IResourceConfiguration>
{
    public ResourceType ResourceType { get; } = ResourceType.GetResourceTypeForString(vo.id);

    public string? Description => vo.description;

    public float Ratio => (float)vo.ratio;

    public float Ratio2 => (float)vo.ratio2;

    public bool IsTradeable => vo.tradeable;

    public bool IsCapped => vo.limitStorage;

    public string? Name { get; private set; } = vo.name;

    public int Quality => vo.quality;

    public int Chain => vo.chain;

    public ResourceCategory Category { get; } = GetResourceCategory(vo.type);

    public static ResourceCategory GetResourceCategory(string? type) => type switch
    {
        "common" => ResourceCategory.COMMON,
        "sentient" => ResourceCategory.SENTIENT,
        "ascended" => ResourceCategory.ASCENDED,
        _ => ResourceCategory.NONE,
    };

    public static ResourceCategory GetResourceCategory(ResourceSetId id) =>
        id == ResourceSetId.RELICS || id == ResourceSetId.BASIC_GOODS ? ResourceCategory.COMMON
        : id == ResourceSetId.SENTIENT_GOODS ? ResourceCategory.SENTIENT
        : id == ResourceSetId.ASCENDED_GOODS ? ResourceCategory.ASCENDED
        : ResourceCategory.NONE;

    public static ResourceSetId? GetResourceSetId(ResourceCategory category) => category switch
    {
        ResourceCategory.COMMON => ResourceSetId.BASIC_GOODS,
        ResourceCategory.SENTIENT => ResourceSetId.SENTIENT_GOODS,
        ResourceCategory.ASCENDED => ResourceSetId.ASCENDED_GOODS,
        _ => null,
    };

    public static int Compare(IResourceConfiguration x, IResourceConfiguration y) =>
        (x.Category, x.Quality, x.Chain).CompareTo((y.Category, y.Quality, y.Chain));

    public int CompareTo(IResourceConfiguration? other) => other is null ? 1 : Compare(this, other);

    public void SetName(string name) => Name = name;
}
