using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>Pays for an event chest and opens it. If the player can't afford the chest, opens the event's shop instead.</summary>
public sealed class OpenCurrencyEventChestCommand : Command<ChestConfig>;

/// <inheritdoc cref="OpenCurrencyEventChestCommand"/>
public sealed class OpenAndCollectCurrencyEventChestCommand : Command<ChestConfig>;

public sealed class OpenGrandPrizeTeaserCommand : Command;

/// <summary>Confirms to the server that the player knows of the event's start.</summary>
public sealed class StartSeasonalEventCommand : Command<ISeasonalEvent>;

/// <summary>Requests the current data of one event from the server. The argument is the event's id.</summary>
public sealed class UpdateSeasonalEventCommand : Command<int>;

/// <summary>Requests all events from the server, unless such a request is still unanswered.</summary>
public sealed class UpdateAllSeasonalEventsCommand : Command;
