using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>
/// A chest that was opened and collected at once, and all that it gave. The chest is null if the board itself gave the rewards.
/// </summary>
public sealed record OpenAndCollectEventRewardDialogParams(ChestConfig? ChestConfig, ChestRewardGroup ChestRewardGroup);
