using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.City.Treasures;

/// <summary>Opens one and hands over what was in it. An incident is shown instead, and hands over nothing.</summary>
public sealed class OpenTreasureCommand : Command<TreasureHuntType, Action<List<IReward>>?>;

public sealed class GetCurrencyEventTreasureChestsCommand : Command;
