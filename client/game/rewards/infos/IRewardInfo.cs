using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>One reward, ready to be drawn.</summary>
public interface IRewardInfo
{
    /// <summary>The tooltip that a tap opens; null for a kind without tooltip.</summary>
    ITooltipConfig? RewardTooltipConfig { get; }

    /// <summary>An amount, a range of levels, a benefit; often empty.</summary>
    string GetUpperText();

    /// <summary>The new value, if the reward improves something: an arrow leads to it from the upper text.</summary>
    string? GetSecondUpperText();

    RewardViewHeaderType GetHeaderType();

    RewardViewIconType GetIconType();

    RewardViewReceiverType GetReceiverType();

    /// <summary>Usually the name.</summary>
    string GetLowerText();

    Sprite? GetIcon();

    /// <summary>A small icon beside the upper text.</summary>
    Sprite? GetUpperIcon();

    int GetAmount();

    bool IsBoosted();
}
