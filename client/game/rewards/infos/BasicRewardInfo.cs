using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewIconType
{
    Standard,
    SmallResource,
}

/// <summary>Who gets the reward.</summary>
public enum RewardViewReceiverType
{
    Player,
    Fellowship,
}

/// <summary>How one reward is shown. To show it differently, make a changed copy: <c>info with { UpperText = "" }</c>.</summary>
public record BasicRewardInfo : IRewardInfo
{
    private const int SMALL_RESOURCE_MAX_RESOLUTION = 128;

    public BasicRewardInfo()
    {
    }

    /// <summary>Copies everything from the other object except whether the reward is boosted.</summary>
    protected BasicRewardInfo(IRewardInfo other)
    {
        RewardTooltipConfig = other.RewardTooltipConfig;
        Icon = other.GetIcon();
        LowerText = other.GetLowerText();
        UpperText = other.GetUpperText();
        SecondUpperText = other.GetSecondUpperText();
        UpperIcon = other.GetUpperIcon();
        Amount = other.GetAmount();
        IconType = other.GetIconType();
        ReceiverType = other.GetReceiverType();
    }

    public ITooltipConfig? RewardTooltipConfig { get; init; }

    public Sprite? Icon { get; init; }

    public string LowerText { get; init; } = "";

    public string UpperText { get; init; } = "";

    public string? SecondUpperText { get; init; }

    public Sprite? UpperIcon { get; init; }

    public int Amount { get; init; } = 1;

    /// <summary>If this is null, the type depends on the size of the icon.</summary>
    public RewardViewIconType? IconType { get; init; }

    public RewardViewReceiverType ReceiverType { get; init; }

    public bool HasBoost { get; init; }

    public string GetUpperText() => UpperText;

    public string? GetSecondUpperText() => SecondUpperText;

    public RewardViewHeaderType GetHeaderType() =>
        SecondUpperText is null ? RewardViewHeaderType.Standard : RewardViewHeaderType.Arrow;

    public RewardViewIconType GetIconType() =>
        IconType ?? (Icon?.Size is { X: <= SMALL_RESOURCE_MAX_RESOLUTION, Y: <= SMALL_RESOURCE_MAX_RESOLUTION }
            ? RewardViewIconType.SmallResource
            : RewardViewIconType.Standard);

    public RewardViewReceiverType GetReceiverType() => ReceiverType;

    public string GetLowerText() => LowerText;

    public Sprite? GetIcon() => Icon;

    public Sprite? GetUpperIcon() => UpperIcon;

    public int GetAmount() => Amount;

    public bool IsBoosted() => HasBoost;
}
