using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>Asks the server to open a chest. The caller has already checked and deducted its price.</summary>
public sealed class OpenChestCommand : Command<ChestConfig>;

/// <inheritdoc cref="OpenChestCommand"/>
public sealed class OpenChestAndCollectCommand : Command<ChestConfig, ISeasonalEvent>;

/// <summary>Takes the chest's id and what is paid.</summary>
public sealed class PayIntoPayInChestCommand : Command<string, Resource>;

/// <summary>Takes the chest's id, what is paid, and the diamonds for the part of it that the player lacks.</summary>
public sealed class PayPremiumIntoPayInChestCommand : Command<string, Resource, int>;

/// <summary>Asks which chests the event offers.</summary>
public sealed class UpdateChestRotationCommand : Command<ISeasonalEvent>;
