/*
 * Wires up the weather: the command calls `WeatherViewController`, which changes `WeatherModel`,
 * which fires the signal that `WeatherMediator` passes to its view.
 */
namespace Tessary.Client.Game.City.Weather;

public sealed class WeatherConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<WeatherInGameChangedSignal>().FiredBy<WeatherModel>();

    protected override void BindCommands() =>
        Command<InGameWeatherEffectActiveCommand>().To((WeatherViewController c) => c.SetInGameWeatherEffectActive);

    /// <summary>
    /// Only the controller may write, because it also restarts the timer for the next change.
    /// </summary>
    protected override void BindModels() =>
        Model<WeatherModel>().As<IWeatherDataProvider>().As<IWeatherManipulator>(onlyFor: typeof(WeatherViewController));

    protected override void BindControllers() => Controller<WeatherViewController>();
}
