/*
 * Keeps a list of labels in step with the resource model. OnStart and both signals lead to Show,
 * which looks up the amount for each wired label and lets ShowBalance choose colour and animation.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows amounts that can fall below zero, such as spare population and culture, and animates changes.</summary>
public sealed class AnimatedResourceAmountsHUDMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly List<AnimatedResourceAmountConfig> resourceAmountConfigs = [];

    private IResourceModelDataProvider resources = null!;
    private FontColors colors = null!;

    /// <summary>
    /// Null stands for all resources and turns the animation off. Injection has to come first,
    /// because Show needs the model and the colours.
    /// </summary>
    protected override void OnStart() => Show(changed: null);

    [Inject]
    private void Initialize(
        IResourceModelDataProvider resources, ISettings settings, ResourcesUpdateSignal updated, ResourcesUpdateCapSignal caps)
    {
        this.resources = resources;
        colors = settings.GetFontColors()!;
        Subscribe(updated, Show);
        Subscribe(caps, Show);
    }

    private void Show(List<ResourceType>? changed)
    {
        foreach (var config in resourceAmountConfigs)
        {
            // A null list compares as not false, so each label passes; otherwise only types in the
            // list do. A config whose name matches no resource is skipped.
            if (config.GetResourceType() is { } type && changed?.Contains(type) != false)
                config.GetAnimatedNumber().ShowBalance(resources.GetResourceByType(type), animate: changed is not null, colors);
        }
    }
}
