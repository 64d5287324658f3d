using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research.Knowledge;

/// <summary>A package of knowledge points that is for sale.</summary>
public interface IKnowledgePointProduct
{
    int ProductId { get; }
    int GainedKP { get; }
    ResourceCollection GetTotalCosts();

    /// <summary>Raises the price as a purchase does.</summary>
    void IncreaseCosts();
}
