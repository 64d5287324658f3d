namespace Tessary.Client.Game.Events.Tiles;

public sealed class GetTileEventCommand : Command;

public sealed class UseTileEventRevealPowerCommand : Command;

/// <summary>Takes the tool's id, and the column and row that it was dropped on.</summary>
public sealed class UseTileEventToolCommand : Command<string, int, int>;

public sealed class ClaimTileEventRewardCommand : Command<ITileEventCell>;

public sealed class ChangeSelectedTileMechanicToolCommand : Command<ITileEventTool>;

/// <summary>Does nothing if another tool has been selected since.</summary>
public sealed class ResetSelectedTileMechanicToolCommand : Command<ITileEventTool>;

public sealed class ChangeHighlightCellCommand : Command<ITileEventCell>;

public sealed class LeaveHighlightCellCommand : Command<ITileEventCell>;

public sealed class SetScrollAnimationPendingCommand : Command<bool>;

public sealed class SetToolUsagePendingCommand : Command<bool>;
