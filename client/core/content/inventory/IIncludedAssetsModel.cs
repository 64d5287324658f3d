namespace Tessary.Client.Core.Content.Inventory;

/// <summary>The bundles that ship with the client.</summary>
public interface IIncludedAssetsModel : IQuorAssetProvider
{
    bool IsAssetIncluded(string referenceName);
}
