using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>
/// All rewards from a chest that was just opened. The chest is null if the rewards come from the game board of a shuffle or tile
/// event.
/// </summary>
public sealed record OpenAndCollectEventRewardDialogParams(ChestConfig? ChestConfig, ChestRewardGroup ChestRewardGroup);
