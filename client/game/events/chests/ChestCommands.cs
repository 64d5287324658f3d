using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>Asks the server to open a chest. The command does not check or deduct the price.</summary>
public sealed class OpenChestCommand : Command<ChestConfig>;

/// <inheritdoc cref="OpenChestCommand"/>
public sealed class OpenChestAndCollectCommand : Command<ChestConfig, ISeasonalEvent>;

/// <summary>
/// Pays into a chest that several players fill together. The arguments are the id of the chest and the payment.
/// </summary>
public sealed class PayIntoPayInChestCommand : Command<string, Resource>;

/// <summary>
/// Like <see cref="PayIntoPayInChestCommand"/>, but the given number of diamonds replaces missing resources.
/// </summary>
public sealed class PayPremiumIntoPayInChestCommand : Command<string, Resource, int>;

/// <summary>Asks the server which chests the event offers now.</summary>
public sealed class UpdateChestRotationCommand : Command<ISeasonalEvent>;
