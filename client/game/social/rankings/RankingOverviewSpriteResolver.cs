/*
 * Picks the icon for each category of the ranking overview. Depending on the category, it comes
 * from the resource sprites or the general sprites, and both wonder categories share one. A
 * category without an icon of its own is reported.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Rankings;

public interface IRankingOverviewSpriteResolver
{
    /// <summary>
    /// The result can be null; RankingOverviewRowMediator then switches its image off.
    /// </summary>
    Sprite? GetSpriteForRankingOverviewCategory(RankingOverviewCategory category);
}

public sealed class RankingOverviewSpriteResolver(IResourceSpriteResolver resources, IBaseSpriteResolver sprites)
    : IRankingOverviewSpriteResolver
{
    private const string ANCIENT_WONDER_ICON_PATH = "ui/quests/sc_icons/quest_sc_ancientwonders";

    /// <summary>
    /// Unknown, and any category added to the enum without an arm here, reaches the last arm. It
    /// reports the gap and uses the fallback sprite if the report itself yields none.
    /// </summary>
    public Sprite? GetSpriteForRankingOverviewCategory(RankingOverviewCategory category) => category switch
    {
        RankingOverviewCategory.WorkingPopulation => resources.GetPopulationIcon(),
        RankingOverviewCategory.RequiredCulture => resources.GetSpriteForResource(ResourceType.CULTURE),
        RankingOverviewCategory.WorldMap => sprites.GetUIIconFromResources("province_marker"),
        RankingOverviewCategory.AncientWonders or RankingOverviewCategory.AncientWonderEffect =>
            sprites.GetOptionalSprite(ANCIENT_WONDER_ICON_PATH),
        RankingOverviewCategory.Tournaments => sprites.GetUiIcon("ui_icon_tournament"),
        _ => MissingSprite.Report("MissingRankingOverviewCategoryIcon", $"No icon defined for {category}")
            ?? sprites.GetFallbackSprite(),
    };
}
