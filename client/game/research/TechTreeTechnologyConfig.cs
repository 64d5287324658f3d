using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Research;

/// <summary>
/// The data of a technology that are the same for all players. The player's progress is in <see cref="ITechTreeTechnology"/>.
/// </summary>
public interface ITechTreeTechnologyConfig : IPremiumPurchasable
{
    string Id { get; }

    string Name { get; }

    string Description { get; }

    Race? Race { get; }

    /// <summary>The number of knowledge points that the technology needs.</summary>
    int MaxKnowledgePoints { get; }

    /// <summary>The number of the technology's chapter, starting at 1.</summary>
    int Section { get; }

    /// <summary>The resources that the player pays to unlock the technology, once it has all its knowledge points.</summary>
    ResourceCollection Requirements { get; }

    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>The technology's position in its column of the tree, starting with 0 at the top.</summary>
    int SiblingIndex { get; }

    IReadOnlyList<string> ChildrenIds { get; }

    IReadOnlyList<string> ParentIds { get; }

    TechTreeGate? Gate { get; }

    FeatureFlag FeatureFlag { get; }

    /// <summary>
    /// May contain the placeholder "${good}". It stands for the name of the good whose production the technology boosts. This
    /// good differs between players.
    /// </summary>
    string? IconId { get; }

    /// <summary>
    /// The id of the <see cref="IFocusMarkerTooltip"/> that explains why the technology is important; null if there is none.
    /// </summary>
    string? FocusMarker { get; }
}

public sealed class TechTreeTechnologyConfig(ResearchTechnologyConfigVO vo, IReadOnlyList<IReward> rewards, int siblingIndex)
    : PremiumPurchasable, ITechTreeTechnologyConfig
{
    private readonly float premiumCostFactor = (float)vo.premiumMax / (float)vo.score;
    private readonly int premiumMax = vo.premiumMax;
    private readonly float expectedProductionBoost = (float)vo.expectedProductionBoost;

    public string Id { get; } = vo.id;

    public string Name { get; } = vo.name;

    public string Description { get; } = vo.description;

    public Race? Race { get; } = Race.RaceForString(vo.race);

    public int MaxKnowledgePoints { get; } = vo.maxSP;

    public int Section { get; } = vo.section;

    public ResourceCollection Requirements { get; } = ResourceCollectionBuilder.From(vo.requirements);

    public IReadOnlyList<IReward> Rewards { get; } = rewards;

    public int SiblingIndex { get; } = siblingIndex;

    public IReadOnlyList<string> ChildrenIds { get; } = vo.childrenIds ?? [];

    public IReadOnlyList<string> ParentIds { get; } = vo.parentIds ?? [];

    public TechTreeGate? Gate { get; } = vo.gate is { } gate
        ? new TechTreeGate(gate.completedProvinces, new ReceiveResourcesReward(ResourceCollectionBuilder.From(gate.rewards)))
        : null;

    public FeatureFlag FeatureFlag { get; } = FeatureFlag.GetFeatureFlagForString(vo.featureFlag);

    public string? IconId { get; } = vo.iconId;

    public string? FocusMarker { get; } = vo.focusMarker;

    public override ResourceCollection GetResourceCosts() => Requirements;

    public override float GetPremiumCostFactor() => premiumCostFactor;

    public override int GetMaxPremiumValue() => premiumMax;

    public override float GetExpectedBoost() => expectedProductionBoost;
}
