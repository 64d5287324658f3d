using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

public interface IQuorManifestSetter
{
    /// <summary>Replaces all that is known, unless the array is empty. Of two assets with one name the first stays.</summary>
    void SetManifest(params AssetManifest?[] manifests);
}
