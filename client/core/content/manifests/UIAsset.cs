/*
 * Gives UI assets their own type, while QuorAsset supplies the data and the copying.
 */
namespace Tessary.Client.Core.Content.Manifests;

public sealed class UIAsset : QuorAsset
{
    public UIAsset()
    {
    }

    public UIAsset(UIAsset source) : base(source)
    {
    }
}
