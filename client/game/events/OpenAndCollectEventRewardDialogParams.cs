using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>All rewards from a chest that was just opened. The chest is null for rewards from a game board.</summary>
public sealed record OpenAndCollectEventRewardDialogParams(ChestConfig? ChestConfig, ChestRewardGroup ChestRewardGroup);
