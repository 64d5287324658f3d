namespace Tessary.Client.Game.Events.Tiles;

public sealed class GetTileEventCommand : Command;

public sealed class UseTileEventRevealPowerCommand : Command;

/// <summary>Uses a tool. The parameters are the tool's id, and the column and row of the target cell.</summary>
public sealed class UseTileEventToolCommand : Command<string, int, int>;

public sealed class ClaimTileEventRewardCommand : Command<ITileEventCell>;

public sealed class ChangeSelectedTileMechanicToolCommand : Command<ITileEventTool>;

/// <summary>Deselects the given tool. Does nothing if the player has already selected another tool.</summary>
public sealed class ResetSelectedTileMechanicToolCommand : Command<ITileEventTool>;

public sealed class ChangeHighlightCellCommand : Command<ITileEventCell>;

public sealed class LeaveHighlightCellCommand : Command<ITileEventCell>;

public sealed class SetScrollAnimationPendingCommand : Command<bool>;

public sealed class SetToolUsagePendingCommand : Command<bool>;
