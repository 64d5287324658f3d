using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events;

/// <summary>A chest that was opened and collected at once, and all that it gave. A board may give without any chest.</summary>
public sealed record OpenAndCollectEventRewardDialogParams(ChestConfig? ChestConfig, ChestRewardGroup ChestRewardGroup);
