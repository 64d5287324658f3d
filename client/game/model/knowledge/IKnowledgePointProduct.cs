using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Knowledge;

/// <summary>A package of knowledge points that is for sale.</summary>
public interface IKnowledgePointProduct
{
    int ProductId { get; }
    int GainedKP { get; }
    ResourceCollection GetTotalCosts();

    /// <summary>Raises the price as a purchase does.</summary>
    void IncreaseCosts();
}
