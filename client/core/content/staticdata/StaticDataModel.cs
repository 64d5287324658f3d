/*
 * Holds one flag that starts as false, is set through SetStaticDataDownloaded and falls back to
 * false when the model is invalidated.
 */
namespace Tessary.Client.Core.Content.StaticData;

public sealed class StaticDataModel : InvalidatableModel, IStaticDataDataProvider, IStaticDataManipulator
{
    public bool IsStaticDataDownloaded { get; private set; }

    public void SetStaticDataDownloaded(bool isDownloaded) => IsStaticDataDownloaded = isDownloaded;

    public override void Invalidate() => IsStaticDataDownloaded = false;
}
