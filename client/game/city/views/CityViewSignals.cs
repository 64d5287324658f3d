/*
 * Declares the signals for loading and creating city views; the last one carries the view just
 * created.
 */
namespace Tessary.Client.Game.City.Views;

public sealed class CityGameStateLoadAllEntitiesCommand : Signal<CityGameStateLoadAllEntitiesCommand>;

public sealed class CityEntityViewsAsyncCreateCompletedSignal : Signal<CityEntityViewsAsyncCreateCompletedSignal>;

public sealed class CityEntityViewCreatedSignal : Signal<CityEntityViewCreatedSignal, CityEntityView>;
