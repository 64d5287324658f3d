using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.City.Treasures;

/// <summary>
/// Opens a treasure and passes its rewards to the callback. For an incident, opens its window and passes nothing.
/// </summary>
public sealed class OpenTreasureCommand : Command<TreasureHuntType, Action<List<IReward>>?>;

public sealed class GetCurrencyEventTreasureChestsCommand : Command;
