namespace Tessary.Client.Game.City.Views.Blimps;

public sealed class ResourcesBlimpView : AbstractBlimpView<IResourcesBlimpData>
{
    [Wired] private readonly Template singleResourceRowTemplate = null!;
    [Wired] private readonly Node blimpContainer = null!;

    public override void Setup(IResourcesBlimpData data, Canvas canvas)
    {
        base.Setup(data, canvas);
        foreach (var info in data.ResourceInfos)
            singleResourceRowTemplate.Instantiate<BlimpRowView>(blimpContainer).SetResourceInfo(info);
    }
}
