using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.City.Weather;

public interface IWeatherDataProvider
{
    /// <summary>Whether there is weather just now, rather than a clear sky.</summary>
    bool IsInGameWeatherActive { get; }

    /// <summary>Whether weather can be shown and the player wants it.</summary>
    bool IsWeatherSettingEnabled { get; }

    /// <summary>Not with little memory, without the feature, or during a tutorial.</summary>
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
