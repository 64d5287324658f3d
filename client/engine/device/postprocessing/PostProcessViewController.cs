namespace Tessary.Client.Engine.Device.PostProcessing;

/// <summary>
/// Offers the effects on its node, such as a <see cref="ColorGrading"/>, to the camera that looks for them on the node's layer.
/// </summary>
public sealed class PostProcessVolume : Component
{
    public const int BackgroundLayer = 20, CityLayer = 21;
}

/// <summary>Lays the full-screen effects of the scene's volumes over the city's cameras.</summary>
public interface IPostProcessorViewController
{
    /// <summary>Collects the volumes of the loaded scenes; call it again when one came or went.</summary>
    void SetupPostProcessVolumeComponents();

    /// <summary>Each camera takes the first collected volume on its layer, in place of any grading of its own.</summary>
    void EnablePostProcessEffects(Camera backgroundCamera, Camera cityCamera);

    void DisablePostProcessEffects();

    /// <summary>Switches all collected effects of that type.</summary>
    void SetEffectActive<T>(bool active) where T : Component;

    /// <summary>Whether the first collected effect of that type is on; false without one.</summary>
    bool IsEffectActive<T>() where T : Component;
}

public sealed class PostProcessViewController(PostProcessorComponentsUpdatedSignal.Trigger componentsUpdated)
    : QuorController, IPostProcessorViewController
{
    private List<PostProcessVolume> volumes = [];
    private (Camera Camera, int Layer)[] postProcessLayers = [];

    public void SetupPostProcessVolumeComponents()
    {
        volumes = Stage.Current.Scenes.FindAll<PostProcessVolume>();
        Apply();
        componentsUpdated.Fire();
    }

    public void EnablePostProcessEffects(Camera backgroundCamera, Camera cityCamera)
    {
        DisablePostProcessEffects();
        postProcessLayers = [(backgroundCamera, PostProcessVolume.BackgroundLayer), (cityCamera, PostProcessVolume.CityLayer)];
        Apply();
    }

    public void DisablePostProcessEffects()
    {
        foreach (var (camera, _) in postProcessLayers)
            camera.Grading = null;
        postProcessLayers = [];
    }

    public void SetEffectActive<T>(bool active) where T : Component
    {
        foreach (var effect in Effects<T>())
            effect.Enabled = active;
    }

    public bool IsEffectActive<T>() where T : Component => Effects<T>().FirstOrDefault()?.Enabled ?? false;

    private IEnumerable<T> Effects<T>() where T : Component =>
        volumes.Where(volume => volume.IsAlive()).Select(volume => volume.Node.Get<T>()).OfType<T>();

    private void Apply()
    {
        foreach (var (camera, layer) in postProcessLayers)
            camera.Grading = Effects<ColorGrading>().FirstOrDefault(grading => grading.Node.Layer == layer);
    }
}
