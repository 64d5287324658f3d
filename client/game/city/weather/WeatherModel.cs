using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.City.Weather;

public interface IWeatherDataProvider
{
    /// <summary>Whether the city has weather at the moment. Otherwise, the sky is clear.</summary>
    bool IsInGameWeatherActive { get; }

    /// <summary>Whether weather can be shown, and is switched on in the player's settings.</summary>
    bool IsWeatherSettingEnabled { get; }

    /// <summary>
    /// Whether weather can be shown. False on devices with little memory, during a tutorial, and if the feature is disabled.
    /// </summary>
    bool CanActivateWeatherEffects();
}

public interface IWeatherManipulator
{
    void SetIsInGameWeatherActive(bool isActive);
}

public sealed class WeatherModel(
    IFeatureModelDataProvider features, ISettingsModelDataProvider settings, ITutorialModelDataProvider tutorial,
    ISystemMemoryInfoDataProvider memory, WeatherInGameChangedSignal.Trigger changed)
    : InvalidatableModel, IWeatherDataProvider, IWeatherManipulator
{
    public bool IsInGameWeatherActive { get; private set; }

    public bool IsWeatherSettingEnabled => CanActivateWeatherEffects() && settings.ShouldShowGraphicsFx();

    public bool CanActivateWeatherEffects() =>
        !memory.IsLowMemoryDevice() && features.IsFeatureFlagEnabled(FeatureFlag.MOBILE_WEATHER)
        && !tutorial.IsTutorialCurrentlyActive;

    public void SetIsInGameWeatherActive(bool isActive)
    {
        IsInGameWeatherActive = isActive;
        changed.Fire();
    }

    public override void Invalidate() => IsInGameWeatherActive = false;
}
