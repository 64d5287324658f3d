namespace Tessary.Client.Game.Research;

public interface IResearchTechnologySectionsConfigDataProvider : IResearchTechnologySectionConfigsModel
{
    /// <summary>The chapter whose guest race's sentient goods the player has reached, if any.</summary>
    ITechTreeTechnologySectionConfig? GetUnlockedSentientGoodsChapter();

    /// <summary>The chapter whose guest race's ascended goods the player has reached, if any.</summary>
    ITechTreeTechnologySectionConfig? GetUnlockedAscendedGoodsChapter();
}
