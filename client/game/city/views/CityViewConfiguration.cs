/*
 * Connects the signal, commands and controllers of the city's views, so that callers depend on a
 * command or an interface and not on the class behind it.
 */
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views;

/// <summary>Registers the signals, commands and controllers of the city's views.</summary>
public sealed class CityViewConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<CityEntityViewCreatedSignal>().FiredBy<CityMapView>();

    protected override void BindCommands()
    {
        // Both commands go to BlimpViewController, whose spawn methods must accept the data type
        // that the command declares.
        Command<ShowResourcesBlimpCommand>().To((BlimpViewController c) => c.SpawnResourcesBlimp);
        Command<ShowBuildersBonusHighlightBlimpCommand>().To((BlimpViewController c) => c.SpawnBuildersBonusBlimp);
    }

    protected override void BindControllers()
    {
        LazyController<CityEntityTemplateResolver>().As<ICityEntityTemplateResolver>();
        LazyController<BlimpFactory>().As<IBlimpCityEntityFactory>();
    }
}
