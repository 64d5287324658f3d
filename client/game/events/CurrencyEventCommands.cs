using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>Pays for an event chest and opens it, or else opens the event's shop. One at a time.</summary>
public sealed class OpenCurrencyEventChestCommand : Command<ChestConfig>;

/// <inheritdoc cref="OpenCurrencyEventChestCommand"/>
public sealed class OpenAndCollectCurrencyEventChestCommand : Command<ChestConfig>;

public sealed class OpenGrandPrizeTeaserCommand : Command;
