/*
 * Adds setters to the getters of `IRewardInfo`, so a screen can overwrite texts, icons, types and
 * the amount; the tooltip and the boosted flag have no setter here.
 */
namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>A copy for a screen that shows some things differently.</summary>
public interface IMutableRewardInfo : IRewardInfo
{
    void SetUpperText(string text);

    void SetSecondUpperText(string? text);

    void SetHeaderType(RewardViewHeaderType type);

    void SetIconType(RewardViewIconType type);

    void SetReceiverType(RewardViewReceiverType type);

    void SetLowerText(string text);

    void SetIcon(Sprite? sprite);

    void SetUpperIcon(Sprite? sprite);

    void SetAmount(int amount);
}
