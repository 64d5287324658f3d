using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>One reward, ready to be drawn.</summary>
public interface IRewardInfo
{
    /// <summary>What a tap opens, if anything.</summary>
    ITooltipConfig? RewardTooltipConfig { get; }

    string GetUpperText();

    /// <summary>Stands behind an arrow, with the header that has one.</summary>
    string? GetSecondUpperText();

    RewardViewHeaderType GetHeaderType();

    RewardViewIconType GetIconType();

    RewardViewReceiverType GetReceiverType();

    string GetLowerText();

    Sprite? GetIcon();

    /// <summary>A small picture beside the upper text.</summary>
    Sprite? GetUpperIcon();

    int GetAmount();

    IMutableRewardInfo ToMutableCopy();

    bool IsBoosted();
}
