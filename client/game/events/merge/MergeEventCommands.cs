namespace Tessary.Client.Game.Events.Merge;

/// <summary>Requests the whole board from the server.</summary>
public sealed class RequestMergeEventOverviewCommand : Command;

/// <summary>
/// Requests a new piece from the chest with the given id. A placeholder appears on the board until the server sends the piece.
/// </summary>
public sealed class RequestAddPlaceholderCommand : Command<string>;

public sealed class RequestSupplyChestCommand : Command<string>;

public sealed class RequestMoveCellFromToCommand : Command<int, int>;

public sealed class RequestDeleteMergeableCommand : Command<int>;

public sealed class RequestCompleteOrderCommand : Command<string>;

public sealed class RequestDeclineOrderCommand : Command<string>;

/// <summary>Pays to skip the wait for the next order. The argument is the index of the order's slot.</summary>
public sealed class RequestInstantSkipOrderCommand : Command<int>;
