/*
 * Gives audio assets their own type, while QuorAsset supplies the data and the copying.
 */
namespace Tessary.Client.Core.Content.Manifests;

public sealed class AudioAsset : QuorAsset
{
    public AudioAsset()
    {
    }

    public AudioAsset(AudioAsset source) : base(source)
    {
    }
}
