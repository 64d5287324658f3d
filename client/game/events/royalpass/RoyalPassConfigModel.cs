/*
 * Converts the prize lists of each event once and keeps them by event subtype until Invalidate
 * clears them. Prizes that can't be converted are reported and left out instead of failing the
 * whole event.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.RoyalPass;

public interface IRoyalPassConfigModelSetter
{
    /// <summary>Does nothing if the event has prizes already.</summary>
    void SetRoyalPassPrize(RoyalPassPrizesComponentVO vo);
}

public interface IRoyalPassConfigModelGetter
{
    RoyalPassEventRewards? GetRoyalPassData(string eventId);
}

public sealed class RoyalPassConfigModel(IRewardVOConverter converter)
    : InvalidatableModel, IRoyalPassConfigModelSetter, IRoyalPassConfigModelGetter
{
    private readonly Dictionary<string, RoyalPassEventRewards> rewards = [];

    /// <summary>
    /// The lists are read before TryAdd checks the key, so a repeated component is ignored but can
    /// still record parsing errors.
    /// </summary>
    public void SetRoyalPassPrize(RoyalPassPrizesComponentVO vo) => rewards.TryAdd(
        vo.subtype ?? "", new RoyalPassEventRewards(vo.subtype ?? "", Read(vo.royalPrizeRewards), Read(vo.grandPrizeRewards)));

    public RoyalPassEventRewards? GetRoyalPassData(string eventId) => rewards.GetValueOrDefault(eventId);

    public override void Invalidate() => rewards.Clear();

    /// <summary>
    /// Leaving out a broken prize moves the later ones up, so step indexes count only the prizes
    /// that were converted.
    /// </summary>
    private List<RoyalPassReward> Read(List<RoyalPassRewardVO>? prizes) =>
        [.. (prizes ?? []).Select(Read).OfType<RoyalPassReward>()];

    private RoyalPassReward? Read(RoyalPassRewardVO vo)
    {
        // Type and subtype must both be non-empty before the converter is asked, and its null
        // result counts as a failure too.
        if (vo.reward is { type: { Length: > 0 }, subType: { Length: > 0 } } && converter.Convert(vo.reward) is { } reward)
            return new RoyalPassReward(vo.delta, reward, vo.iterable);
        ErrorTracking.RecordException(
            "RoyalPassParsingFailed",
            $"Could not parse rewardVO '{vo.reward}' type '{vo.reward?.type}' subtype '{vo.reward?.subType}'");
        return null;
    }
}
