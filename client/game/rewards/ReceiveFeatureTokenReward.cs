/*
 * Carries a feature token and hands it to the receiver.
 */
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveFeatureTokenReward(FeatureToken Token) : AbstractReward
{
    /// <summary>
    /// Parses the token from its text, so callers need no FeatureToken.
    /// </summary>
    public ReceiveFeatureTokenReward(string tokenType) : this(FeatureToken.FromString(tokenType))
    {
    }

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveFeatureTokenReward(Token);
}
