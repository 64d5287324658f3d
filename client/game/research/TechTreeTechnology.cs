using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research;

public sealed record TechTreeTechnologyProgress(string Id, int CurrentKnowledgePoints, bool HasUnlockedGate, bool IsPaid)
{
    /// <summary>A paid technology counts as having all its knowledge points, whatever the server's record says.</summary>
    public TechTreeTechnologyProgress(ResearchTechnologyProgressVO vo, int maxKnowledgePoints)
        : this(vo.tech_id, vo.is_paid ? maxKnowledgePoints : vo.currentSP, vo.gate_unlocked, vo.is_paid)
    {
    }
}

/// <summary>A technology in the player's research tree. The object is immutable: progress replaces it with a new one.</summary>
public interface ITechTreeTechnology
{
    string Id { get; }

    ITechTreeTechnologyConfig TechTreeTechnologyConfig { get; }

    /// <summary>The good whose production the technology boosts, if any.</summary>
    ResourceType? BoostedGood { get; }

    TechTreeTechnologyProgress Progress { get; }

    string? IconId { get; }

    bool HasLockedGate();
}

/// <summary>Two objects are equal if they have the same id, progress and <see cref="BoostedGood"/>.</summary>
public sealed class TechTreeTechnology(TechnologyVO vo, ITechTreeTechnologyConfig config)
    : ITechTreeTechnology, IEquatable<TechTreeTechnology>
{
    private const string GoodPlaceholder = "${good}";

    public string Id { get; } = vo.id;

    public ITechTreeTechnologyConfig TechTreeTechnologyConfig { get; } = config;

    public ResourceType? BoostedGood { get; } = ResourceType.GetResourceTypeForString(vo.boosted_good);

    public TechTreeTechnologyProgress Progress { get; } =
        new(vo.progress ?? new ResearchTechnologyProgressVO { tech_id = vo.id }, config.MaxKnowledgePoints);

    public string? IconId =>
        BoostedGood is null ? TechTreeTechnologyConfig.IconId
        : TechTreeTechnologyConfig.IconId?.Replace(GoodPlaceholder, BoostedGood.ToString(), StringComparison.Ordinal);

    public bool HasLockedGate() => TechTreeTechnologyConfig.Gate is not null && !Progress.HasUnlockedGate;

    public bool Equals(TechTreeTechnology? other) =>
        other is not null && Id == other.Id && BoostedGood == other.BoostedGood && Progress == other.Progress;

    public override bool Equals(object? obj) => Equals(obj as TechTreeTechnology);

    public override int GetHashCode() => Id.GetHashCode(StringComparison.Ordinal);
}
