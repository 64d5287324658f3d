using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research;

public interface IResearchTechnologySectionsConfigDataProvider : IResearchTechnologySectionConfigsModel
{
    /// <summary>The latest chapter with sentient goods that the player has reached; null before the first such chapter.</summary>
    ITechTreeTechnologySectionConfig? GetUnlockedSentientGoodsChapter();

    /// <summary>The latest chapter with ascended goods that the player has reached; null before the first such chapter.</summary>
    ITechTreeTechnologySectionConfig? GetUnlockedAscendedGoodsChapter();
}

public sealed class ResearchTechnologySectionConfigsDataProvider(
    IResearchTechnologySectionConfigsModel sections, IOwnPlayerModelDataProvider player)
    : IResearchTechnologySectionsConfigDataProvider
{
    private static readonly int[] SENTIENT_GOODS_CHAPTER_INDICES = [12, 13, 14], ASCENDED_GOODS_CHAPTER_INDICES = [18, 19, 20];

    public ITechTreeTechnologySectionConfig? GetResearchTechnologySectionConfigByIndex(int index) =>
        sections.GetResearchTechnologySectionConfigByIndex(index);

    public ITechTreeTechnologySectionConfig? GetUnlockedSentientGoodsChapter() =>
        GetUnlockedGoodsChapter(SENTIENT_GOODS_CHAPTER_INDICES);

    public ITechTreeTechnologySectionConfig? GetUnlockedAscendedGoodsChapter() =>
        GetUnlockedGoodsChapter(ASCENDED_GOODS_CHAPTER_INDICES);

    private ITechTreeTechnologySectionConfig? GetUnlockedGoodsChapter(int[] chapters)
    {
        var reached = player.TechnologySectionIndex;
        return GetResearchTechnologySectionConfigByIndex(Array.FindLast(chapters, chapter => chapter <= reached));
    }
}
