/*
 * Shows several unlocked levels of one building as a single reward. BasicRewardInfoFactory offers
 * each further config to Accept, and the texts and the picture are worked out from the collected
 * configs when a view asks for them.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Combines several rewards that each unlock a level of the same building.</summary>
public sealed class AccumulatedBuildingReward(
    ICityEntityConfig baseConfig, ITooltipConfig? tooltip, ICityEntityTemplateResolver buildings, Sprite? levelStar) : IRewardInfo
{
    private readonly List<ICityEntityConfig> allConfigs = [baseConfig];
    private Sprite? buildingSprite;

    public ITooltipConfig? RewardTooltipConfig => tooltip;

    /// <summary>
    /// The list starts with the base config and never shrinks, so there is always a lowest one.
    /// </summary>
    private ICityEntityConfig Lowest => allConfigs.MinBy(config => config.Level)!;

    public bool IsBoosted() => false;

    /// <summary>Returns false if the config belongs to a different building.</summary>
    public bool Accept(ICityEntityConfig config)
    {
        if (config.BaseEntityName != baseConfig.BaseEntityName)
            return false;
        allConfigs.Add(config);
        return true;
    }

    /// <summary>
    /// A single config shows its own level. Levels 3, 5 and 4 show "3-5", whatever the order in
    /// which they came.
    /// </summary>
    public string GetUpperText() => allConfigs.Count == 1
        ? baseConfig.Level.AsFormattedAmount()
        : $"{Lowest.Level}-{allConfigs.Max(config => config.Level)}";

    public string? GetSecondUpperText() => null;

    public RewardViewHeaderType GetHeaderType() => RewardViewHeaderType.Standard;

    public RewardViewIconType GetIconType() => RewardViewIconType.Standard;

    public RewardViewReceiverType GetReceiverType() => RewardViewReceiverType.Player;

    public string GetLowerText() => baseConfig.Name;

    /// <summary>
    /// The picture is kept once found, so collect the configs before asking for it: a lower level
    /// accepted later no longer changes it.
    /// </summary>
    public Sprite? GetIcon() => buildingSprite ??= buildings.GetStaticImageForCityEntity(Lowest);

    public Sprite? GetUpperIcon() => levelStar;

    public int GetAmount() => 1;
}
