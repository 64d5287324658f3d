namespace Tessary.Client.Game.Research.Knowledge;

public interface IKnowledgePointProductModelDataProvider
{
    IReadOnlyList<IKnowledgePointProduct> GetAllProducts();

    /// <summary>The first premium package that gives at least so many points. That there is none is reported.</summary>
    IKnowledgePointProduct? GetProduct(int neededPoints);
}
