using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research;

/// <summary>Equal to another of the same progress and boosted good.</summary>
public sealed class TechTreeTechnology(TechnologyVO vo, ITechTreeTechnologyConfig config)
    : ITechTreeTechnology, IEquatable<TechTreeTechnology>
{
    private const string GOOD_PLACEHOLDER = "${good}";

    public string Id { get; } = vo.id;

    public ITechTreeTechnologyConfig TechTreeTechnologyConfig { get; } = config;

    public ResourceType? BoostedGood { get; } = ResourceType.GetResourceTypeForString(vo.boosted_good);

    public TechTreeTechnologyProgress Progress { get; } =
        new(vo.progress ?? new ResearchTechnologyProgressVO { tech_id = vo.id }, config.MaxKnowledgePoints);

    public string? IconId =>
        BoostedGood is null ? TechTreeTechnologyConfig.IconId
        : TechTreeTechnologyConfig.IconId?.Replace(GOOD_PLACEHOLDER, BoostedGood.ToString(), StringComparison.Ordinal);

    public bool HasLockedGate() => TechTreeTechnologyConfig.Gate is not null && !Progress.HasUnlockedGate;

    public bool Equals(TechTreeTechnology? other) =>
        other is not null && Id == other.Id && BoostedGood == other.BoostedGood && Progress == other.Progress;

    public override bool Equals(object? obj) => Equals(obj as TechTreeTechnology);

    public override int GetHashCode() => Id.GetHashCode(StringComparison.Ordinal);
}
