namespace Tessary.Client.Engine.Device.PostProcessing;

/// <summary>
/// Marks a node with full-screen effects, such as a <see cref="ColorGrading"/>. The node's layer decides whether the background
/// camera or the city camera uses the effects.
/// </summary>
public sealed class PostProcessVolume : Component
{
    public const int BackgroundLayer = 20, CityLayer = 21;
}

/// <summary>
/// How a camera smooths the edges in its finished picture. There is only one mode, because all edges are drawn smooth already.
/// </summary>
public enum AntiAliasingMode
{
    None,
}

/// <summary>Applies the full-screen effects of all <see cref="PostProcessVolume"/> nodes to the city's cameras.</summary>
public interface IPostProcessorViewController
{
    /// <summary>
    /// Finds all <see cref="PostProcessVolume"/> nodes in the loaded scenes. Must be called again when one is added or removed.
    /// </summary>
    void SetupPostProcessVolumeComponents();

    /// <summary>
    /// Gives each camera the first <see cref="ColorGrading"/> that was found on its layer:
    /// <see cref="PostProcessVolume.BackgroundLayer"/> or <see cref="PostProcessVolume.CityLayer"/>.
    /// </summary>
    void EnablePostProcessEffects(Camera backgroundCamera, Camera cityCamera);

    void DisablePostProcessEffects();

    /// <summary>Switches all effects of that type on or off.</summary>
    void SetEffectActive<T>(bool active) where T : Component;

    /// <summary>Whether the first effect of that type is on. False if there is none.</summary>
    bool IsEffectActive<T>() where T : Component;

    /// <summary>Sets the mode of the cameras that use the effects now.</summary>
    void SetAntiAliasingMode(AntiAliasingMode mode);

    AntiAliasingMode GetAntiAliasingMode();
}

public sealed class PostProcessViewController(PostProcessorComponentsUpdatedSignal.Trigger componentsUpdated)
    : QuorController, IPostProcessorViewController
{
    private List<PostProcessVolume> volumes = [];
    private (Camera Camera, int Layer)[] postProcessLayers = [];
    private AntiAliasingMode antiAliasingMode;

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
        antiAliasingMode = AntiAliasingMode.None;
    }

    public void SetEffectActive<T>(bool active) where T : Component
    {
        foreach (var effect in Effects<T>())
            effect.Enabled = active;
    }

    public bool IsEffectActive<T>() where T : Component => Effects<T>().FirstOrDefault()?.Enabled ?? false;

    public void SetAntiAliasingMode(AntiAliasingMode mode)
    {
        if (postProcessLayers.Length > 0)
            antiAliasingMode = mode;
    }

    public AntiAliasingMode GetAntiAliasingMode() => antiAliasingMode;

    private IEnumerable<T> Effects<T>() where T : Component =>
        volumes.Where(volume => volume.IsAlive()).Select(volume => volume.Node.Get<T>()).OfType<T>();

    private void Apply()
    {
        foreach (var (camera, layer) in postProcessLayers)
            camera.Grading = Effects<ColorGrading>().FirstOrDefault(grading => grading.Node.Layer == layer);
    }
}
