using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.City.Treasures;

/// <summary>
/// Opens a treasure and passes its rewards to the callback. For <see cref="TreasureHuntType.VIDEO_AD"/>, opens a quest window
/// instead, and does not call the callback.
/// </summary>
public sealed class OpenTreasureCommand : Command<TreasureHuntType, Action<List<IReward>>?>;

public sealed class GetCurrencyEventTreasureChestsCommand : Command;
