/*
 * Shows the chapter banner of a building's current level beside that of its next level. The row
 * view hands each flag its banner and config, and the flag passes the config on to its tooltip.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Buildings.Infos;

public sealed class ChapterFlagUpgradeRowView : AbstractBuildingInfoView
{
    [Wired] private readonly ChapterFlagView currentFlag = null!, upgradeFlag = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider sprites = null!;

    public override void SetBuildingInfo(IBuildingInfoRow row, int rowIndex)
    {
        SetUp(currentFlag, row.CurrentLevelEntityConfig);
        SetUp(upgradeFlag, row.NextLevelEntityConfig);
    }

    /// <summary>
    /// Level serves as the index of the chapter's banner. Without a config, as when there is no
    /// next level, the flag is hidden and its banner and tooltip are left untouched.
    /// </summary>
    private void SetUp(ChapterFlagView flag, ICityEntityConfig? config)
    {
        flag.Node.SetActive(config is not null);
        if (config is not null)
            flag.SetUp(sprites.GetSectionBannerByIndex(config.Level), config);
    }
}

/// <summary>The banner of a chapter. The tooltip shows what an evolving building is like in this chapter.</summary>
public sealed class ChapterFlagView : Component
{
    [Wired] private readonly Image chapterFlagImage = null!;
    [Wired] private readonly CityEntityItemTooltip tooltip = null!;

    public void SetUp(Sprite? banner, ICityEntityConfig config)
    {
        chapterFlagImage.Sprite = banner;
        tooltip.SetParam(config);
    }
}
