using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Theater;

public interface IIntermediateReward
{
    IReward? Reward { get; }

    /// <summary>The total payback (the event's progress points) that the player needs for the reward.</summary>
    int RequiredPayback { get; }
}

/// <summary>A prize that the player wins with a certain number of progress points.</summary>
public sealed record IntermediateReward(IReward? Reward, string EventSubType, int RequiredPayback) : IIntermediateReward
{
    public IntermediateReward(IntermediateRewardVO vo, IDefaultRewardVOConverter converter)
        : this(converter.Convert(vo), vo.eventSubType, vo.requiredPayback)
    {
    }
}
