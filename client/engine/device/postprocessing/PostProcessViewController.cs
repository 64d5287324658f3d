namespace Tessary.Client.Engine.Device.PostProcessing;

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
