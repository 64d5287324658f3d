using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>Pays for an event chest and opens it, or else opens the event's shop. One at a time.</summary>
public sealed class OpenCurrencyEventChestCommand : Command<ChestConfig>;

/// <inheritdoc cref="OpenCurrencyEventChestCommand"/>
public sealed class OpenAndCollectCurrencyEventChestCommand : Command<ChestConfig>;

public sealed class OpenGrandPrizeTeaserCommand : Command;

/// <summary>Confirms to the server that the player knows of the event's start.</summary>
public sealed class StartSeasonalEventCommand : Command<ISeasonalEvent>;

/// <summary>Asks the server for the event with that id.</summary>
public sealed class UpdateSeasonalEventCommand : Command<int>;

/// <summary>Asks the server for all events, unless an answer is awaited already.</summary>
public sealed class UpdateAllSeasonalEventsCommand : Command;
