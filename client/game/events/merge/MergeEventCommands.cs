namespace Tessary.Client.Game.Events.Merge;

/// <summary>Asks for the whole board.</summary>
public sealed class RequestMergeEventOverviewCommand : Command;

/// <summary>Uses the generator of that chest: its piece shows as a placeholder at once.</summary>
public sealed class RequestAddPlaceholderCommand : Command<string>;

public sealed class RequestSupplyChestCommand : Command<string>;

public sealed class RequestMoveCellFromToCommand : Command<int, int>;

public sealed class RequestDeleteMergeableCommand : Command<int>;

public sealed class RequestCompleteOrderCommand : Command<string>;

public sealed class RequestDeclineOrderCommand : Command<string>;

/// <summary>Takes the order's slot. The player has already agreed to the price.</summary>
public sealed class RequestInstantSkipOrderCommand : Command<int>;
