using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events;

/// <summary>The rewards from an opened chest.</summary>
public sealed record OpenCurrencyEventRewardDialogParams(string ChestId, IReadOnlyList<IReward> Rewards);

/// <param name="GrandPrizeNumber">How many different grand prizes the player has won, including this one.</param>
public sealed record OpenCurrencyEventGrandPrizeRewardParam(IReward GrandPrizeReward, int GrandPrizeNumber);
