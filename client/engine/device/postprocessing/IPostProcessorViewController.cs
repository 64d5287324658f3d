namespace Tessary.Client.Engine.Device.PostProcessing;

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
