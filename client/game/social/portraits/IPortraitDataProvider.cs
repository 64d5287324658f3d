namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitDataProvider
{
    /// <summary>A new list of all that the player may choose from.</summary>
    List<IPortraitConfig> GetAllAvailablePortraitsForUser();

    List<IPortraitConfig> GetPortraitsUnlockedByResearchChapter(int chapter);

    IPortraitConfig? GetConfigById(string? id);
}
