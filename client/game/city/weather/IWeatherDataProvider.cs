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
