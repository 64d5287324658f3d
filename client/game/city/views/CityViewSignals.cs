namespace Tessary.Client.Game.City.Views;

public sealed class CityGameStateLoadAllEntitiesCommand : Signal<CityGameStateLoadAllEntitiesCommand>;

public sealed class CityEntityViewsAsyncCreateCompletedSignal : Signal<CityEntityViewsAsyncCreateCompletedSignal>;
