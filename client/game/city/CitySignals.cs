namespace Tessary.Client.Game.City;

/// <summary>The city's part of the start-up data has been processed; once per login.</summary>
public sealed class CityStartupProcessedSignal : Signal<CityStartupProcessedSignal>;

/// <summary>An entity was created or updated. The flag is false for a mere preview while moving or placing.</summary>
public sealed class CityEntityUpdatedSignal : Signal<CityEntityUpdatedSignal, ICityEntity, bool>;

/// <summary>The player has selected an entity, or none.</summary>
public sealed class CityEntitySelectedSignal : Signal<CityEntitySelectedSignal, ICityEntity?>;
