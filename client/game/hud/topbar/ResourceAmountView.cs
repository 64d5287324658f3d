using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows the amount of one resource and, if the template has a bar, how full the storage is.</summary>
public sealed class ResourceAmountView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly string resourceTypeName = "";
    [Wired] private readonly AnimatedNumber animatedNumber = null!;
    [Wired] private readonly ProgressBar? slider;

    private IResourceModelDataProvider resources = null!;

    private ResourceType ResourceType => field ??= ResourceType.GetResourceTypeForString(resourceTypeName)!;

    protected override void OnStart() => Show(animatedNumber.SetImmediately);

    [Inject]
    private void Initialize(IResourceModelDataProvider resources, ResourcesUpdateSignal updated, ResourcesUpdateCapSignal caps)
    {
        this.resources = resources;
        Subscribe(updated, _ => Show(animatedNumber.Set));
        Subscribe(caps, _ => Show(animatedNumber.Set));
    }

    private void Show(Action<int> setNumber)
    {
        var amount = resources.GetResourceByType(ResourceType);
        setNumber(amount);
        if (slider is null)
            return;
        if (resources.GetCapForResource(ResourceType) is { } capacity)
        {
            slider.MaxValue = capacity.Value;
            slider.Value = amount;
        }
        else
        {
            ErrorTracking.RecordException(
                "UpdateResourcesGetCapForResourceNRE",
                $"GetCapForResource returns null for resourceType {ResourceType}. {Node} {Node.Scene?.Name}");
        }
    }
}
