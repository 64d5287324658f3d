using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Describes how one reward is shown.</summary>
public interface IRewardInfo
{
    /// <summary>The tooltip that explains the reward, or null if there is none.</summary>
    ITooltipConfig? RewardTooltipConfig { get; }

    /// <summary>The text above the icon, such as an amount or a benefit. Often empty.</summary>
    string GetUpperText();

    /// <summary>
    /// If the reward improves a value, the upper text is the old value, and this text is the new value. Otherwise null.
    /// </summary>
    string? GetSecondUpperText();

    RewardViewHeaderType GetHeaderType();

    RewardViewIconType GetIconType();

    RewardViewReceiverType GetReceiverType();

    /// <summary>The text below the icon, usually the reward's name.</summary>
    string GetLowerText();

    Sprite? GetIcon();

    /// <summary>A small icon beside the upper text.</summary>
    Sprite? GetUpperIcon();

    int GetAmount();

    bool IsBoosted();
}
