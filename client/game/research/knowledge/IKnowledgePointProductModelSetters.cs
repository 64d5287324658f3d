/*
 * Replaces all packages with a new list, or raises the price of one after its purchase.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Research.Knowledge;

public interface IKnowledgePointProductModelSetters
{
    void SetKpPackages(List<PackageVO>? packages);
    void UpdateWithPackagePurchase(int productId);
}
