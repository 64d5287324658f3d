using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Game.Resources;

/// <summary>A type of thing that can be counted, such as a good. Compare types with <c>==</c>, not by reference.</summary>
public partial class ResourceType : IEquatable<ResourceType>
{
    public const string RELIC_PREFIX = "relic_", SHARDS_POSTFIX = "_shards";

    internal const string BoostedGood = "boosted_plus_", BoostedRelic = "boosted_relic_plus_",
        BoostedSentient = "boosted_sentient_plus_", BoostedAscended = "boosted_ascended_plus_";

    private readonly string resourceName;
    private readonly int hashCode;

    static ResourceType()
    {
        foreach (var good in (ResourceType[])[STEEL, MARBLE, PLANKS, SILK, CRYSTAL, SCROLLS, GEMS, MAGIC_DUST, ELIXIR])
        {
            var tier = good.hashCode - (int)ResourceHashCategory.GOODS_LVL_1;
            _ = new ResourceType("sentient" + good, ResourceHashCategory.SENTIENT_LVL_1 + tier);
            _ = new ResourceType("ascended" + good, ResourceHashCategory.ASCENDED_LVL_1 + tier);
            _ = new ResourceType(RELIC_PREFIX + good, ResourceHashCategory.RELICS_LVL_1 + tier);
        }

        RegisterPlaceholders(BoostedGood, ResourceHashCategory.GOODS_LVL_1);
        RegisterPlaceholders(BoostedRelic, ResourceHashCategory.RELICS_LVL_1);
        RegisterPlaceholders(BoostedSentient, ResourceHashCategory.SENTIENT_LVL_1);
        RegisterPlaceholders(BoostedAscended, ResourceHashCategory.ASCENDED_LVL_1);
        string[] building =
            ["level", "time", "time_boost", "training_slot", "builder", "tiles", "street_requirement", "building_requirement"];
        foreach (var name in building)
            _ = new ResourceType(name);
    }

    // Types in a category share their hash code, because a `DynamicResourceType` can equal any of them.
    private ResourceType(string name, ResourceHashCategory category = ResourceHashCategory.UNKNOWN)
    {
        resourceName = name;
        hashCode = category == ResourceHashCategory.UNKNOWN ? StringComparer.OrdinalIgnoreCase.GetHashCode(name) : (int)category;
        Registry.AllTypes.TryAdd(name, this);
    }

    public static bool operator ==(ResourceType? a, ResourceType? b) => a?.Equals(b) ?? b is null;

    public static bool operator !=(ResourceType? a, ResourceType? b) => !(a == b);

    /// <summary>Returns the type with this name, and creates it if necessary. Null if the name is null or blank.</summary>
    [return: NotNullIfNotNull(nameof(name))]
    public static ResourceType? GetResourceTypeForString(string? name) => string.IsNullOrWhiteSpace(name)
        ? null!
        : Registry.AllTypes.GetOrAdd(name.Trim(), static name => new ResourceType(name));

    /// <summary>Returns the type with this name, or null if there is none.</summary>
    public static ResourceType? GetExistingResourceType(string? name) =>
        name is null ? null : Registry.AllTypes.GetValueOrDefault(name);

    public static ResourceType GetResourceTypeForItemConfig(IItemConfig config) => GetResourceTypeForItemConfig(config.Id);

    public static ResourceType GetResourceTypeForItemConfig(string itemConfigId) =>
        GetResourceTypeForString(itemConfigId.ToLowerInvariant());

    public static ResourceType GetRuneShardResourceType(string entityBaseName) =>
        GetResourceTypeForString(entityBaseName.ToLowerInvariant() + SHARDS_POSTFIX);

    /// <summary>The relic that belongs to a good; null if there is none.</summary>
    public static ResourceType? GetRelicResourceTypeFor(ResourceType? good) => GetExistingResourceType(RELIC_PREFIX + good);

    public static ResourceType GetRelicResourceTypeForString(string goodName) =>
        GetResourceTypeForString(RELIC_PREFIX + goodName);

    public static IEnumerable<ResourceType> All() => Registry.AllTypes.Values;

    /// <summary>Decides which resource each <see cref="DynamicResourceType"/> stands for.</summary>
    public static void SetupDynamicResources(IResourceModelDataProvider resources, IRelicsModelDataProvider relics) =>
        new DynamicResourceAssigner(resources, relics).AssignDynamicResources();

    /// <summary>The server's name for this type.</summary>
    public virtual string GetName() => resourceName;

    public bool Equals(ResourceType? other) =>
        ReferenceEquals(this, other) || GetName().Equals(other?.GetName(), StringComparison.OrdinalIgnoreCase);

    public override bool Equals(object? obj) => Equals(obj as ResourceType);

    public override int GetHashCode() => hashCode;

    public override string ToString() => GetName();

    /// <summary>Returns a type for a good that differs from player to player.</summary>
    /// <param name="plus">0 for the good that the player's relics boost, 1 or 2 for the other two goods of this quality.</param>
    internal static DynamicResourceType Boosted(string prefix, int quality, int plus) =>
        (DynamicResourceType)Registered(PlaceholderName(prefix, quality, plus));

    private static ResourceType Registered(string name) => Registry.AllTypes[name];

    private static string PlaceholderName(string prefix, int quality, int plus) => $"{prefix}{plus}_quality_{quality}";

    private static void RegisterPlaceholders(string prefix, ResourceHashCategory firstQuality)
    {
        for (var quality = 1; quality <= 3; quality++)
        {
            for (var plus = 0; plus < 3; plus++)
                _ = new DynamicResourceType(PlaceholderName(prefix, quality, plus), firstQuality + (quality - 1));
        }
    }

    /// <summary>A placeholder for a real resource. The player's relics decide which resource that is.</summary>
    public sealed class DynamicResourceType : ResourceType, IDynamicResourceTypeAssignable
    {
        internal DynamicResourceType(string name, ResourceHashCategory category) : base(name, category)
        {
        }

        public void SetRealResourceType(ResourceType? type) => Stage.Current.Get<Assignments>().Types[this] = type;

        public override string GetName() =>
            Stage.Current.Get<Assignments>().Types.GetValueOrDefault(this)?.GetName() ?? resourceName;

        private sealed class Assignments
        {
            public ConcurrentDictionary<object, ResourceType?> Types { get; } = new(ReferenceEqualityComparer.Instance);
        }
    }

    // A separate class, because the order in which the files of a partial class initialise their fields is not defined.
    private static class Registry
    {
        public static readonly ConcurrentDictionary<string, ResourceType> AllTypes = new(StringComparer.OrdinalIgnoreCase);
    }
}
