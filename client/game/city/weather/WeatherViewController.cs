namespace Tessary.Client.Game.City.Weather;

/// <summary>Lets weather and clear sky take turns, from the first sight of the city until the logout.</summary>
public sealed class WeatherViewController(
    IWeatherDataProvider weather, IWeatherManipulator manipulator, CityGameStateLoadedFirstTimeSignal cityLoaded) : QuorController
{
    private const float MIN_DURATION = 30, MAX_DURATION = 60;

    private DelayedCall? nextToggle;

    /// <summary>Starts or ends the weather. The next change follows after a random time, counted from now.</summary>
    public void SetInGameWeatherEffectActive(bool active)
    {
        manipulator.SetIsInGameWeatherActive(active);
        GameClock.RemoveDelayedCall(nextToggle);
        nextToggle =
            GameClock.DelayCall(ToggleInGameWeather, Stage.Current.Get<RandomSource>().Range(MIN_DURATION, MAX_DURATION));
    }

    public void ToggleInGameWeather() => SetInGameWeatherEffectActive(!weather.IsInGameWeatherActive);

    protected override void SubscribeToBus() => Subscribe(cityLoaded, () => SetInGameWeatherEffectActive(true));
}
