namespace Tessary.Client.Game.City.Weather;

/// <summary>Switches between weather and a clear sky at random intervals. Starts when the player first sees the city.</summary>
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
