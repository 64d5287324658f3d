/*
 * Decides when a `WeatherView` exists, while `WeatherViewController` decides whether it shows
 * weather or a clear sky. Signals about the city, the tutorial and the player's setting all lead
 * to `SetWeatherActive`, which keeps at most one view in `weatherView`.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.City.Weather;

/// <summary>
/// Creates the weather view when the city appears, and destroys it when the city is hidden or weather is switched off.
/// </summary>
public sealed class WeatherMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template weatherViewTemplate = null!;
    [Wired] private readonly Camera backgroundCamera = null!, cityCamera = null!;

    [Inject] private readonly IWeatherDataProvider weather = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ISeasonsDataProvider seasons = null!;

    private WeatherView? weatherView;

    protected override void OnStart() => FollowSetting();

    [Inject]
    private void Initialize(
        WeatherInGameChangedSignal weatherChanged, WeatherSettingChangedSignal settingChanged, CityShowedSignal showed,
        CityHiddenSignal hidden, TutorialFinishedSignal tutorialFinished, TutorialStartedSignal tutorialStarted)
    {
        // Without a view the change is dropped, since a new view starts with weather by itself.
        Subscribe(weatherChanged, () => weatherView?.TriggerWeatherChange(weather.IsInGameWeatherActive));
        // Takes the wanted value from the signal, but still checks memory, feature and tutorial.
        Subscribe(settingChanged, isWanted => SetWeatherActive(isWanted && weather.CanActivateWeatherEffects()));
        Subscribe(showed, FollowSetting);
        // The tutorial had removed the view. `FollowSetting` brings it back only if the setting
        // and the device allow it.
        Subscribe(tutorialFinished, FollowSetting);
        Subscribe(hidden, () => SetWeatherActive(false));
        Subscribe(tutorialStarted, () => SetWeatherActive(false));
    }

    private void FollowSetting() => SetWeatherActive(weather.IsWeatherSettingEnabled);

    private void SetWeatherActive(bool enabled)
    {
        if (!enabled)
        {
            // Destroys the view immediately. A later destruction could switch off the effects of the next view.
            weatherView?.Node.DestroyNow();
            // Must be cleared, or the next activation would take the destroyed view for a living
            // one and create none.
            weatherView = null;
        }
        else if (weatherView is null)
        {
            // The season's own template wins over the wired one. It is chosen only here, so an
            // existing view keeps its look if the season changes.
            weatherView = Container.Instantiate<WeatherView>(
                settings.GetSeason(seasons.CurrentSeason)?.Weather ?? weatherViewTemplate, Node);
            weatherView.SetupWeatherView(backgroundCamera, cityCamera);
        }
    }
}
