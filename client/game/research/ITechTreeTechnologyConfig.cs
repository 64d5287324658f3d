using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research;

/// <summary>A technology as every player of its race has it. It never changes.</summary>
public interface ITechTreeTechnologyConfig : IPremiumPurchasable
{
    string Id { get; }

    string Name { get; }

    string Description { get; }

    Race? Race { get; }

    /// <summary>What it takes to be fully researched.</summary>
    int MaxKnowledgePoints { get; }

    /// <summary>The number of its chapter, from 1.</summary>
    int Section { get; }

    /// <summary>What it costs once it is researched.</summary>
    ResourceCollection Requirements { get; }

    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>Its place from the top among the technologies of its level.</summary>
    int SiblingIndex { get; }

    IReadOnlyList<string> ChildrenIds { get; }

    IReadOnlyList<string> ParentIds { get; }

    TechTreeGate? Gate { get; }

    FeatureFlag FeatureFlag { get; }

    /// <summary>May hold "${good}", which stands for the good that the player's city is blessed with.</summary>
    string? IconId { get; }

    /// <summary>The id of a <see cref="IFocusMarkerTooltip"/>, for technologies worth pointing out.</summary>
    string? FocusMarker { get; }
}
