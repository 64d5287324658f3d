namespace Tessary.Client.Game.Research;

/// <summary>The player's research tree. The tree is empty until the server has answered.</summary>
public interface ITechTreeModelDataProvider
{
    IReadOnlyList<ITechTreeTechnology> GetTechnologyChildren(ITechTreeTechnology technology);

    IReadOnlyList<ITechTreeTechnology> GetTechnologyParents(ITechTreeTechnology technology);

    bool HasTechnologyParent(ITechTreeTechnology technology, ITechTreeTechnology parent);

    bool HasTechnologyWithId(string id);

    /// <summary>Returns a copy of the list of all technologies.</summary>
    List<ITechTreeTechnology> GetAllTechnologies();

    ITechTreeTechnology? GetTechnologyWithId(string? id);

    ITechTreeGroup? GetTechTreeGroupAtIndex(int groupNumber);

    TechState GetState(ITechTreeTechnology technology);

    /// <summary>Whether the player has paid for every technology that leads to this one.</summary>
    bool AreParentsCompleted(string id);

    /// <summary>The number of the technology's column; 0 if the technology is not in the tree.</summary>
    int GetGroupIndexByTechnologyId(string id);

    int GetNumberOfGroups();

    /// <summary>The number of knowledge points that the player owns and has not spent.</summary>
    int GetCurrentKnowledgePoints();

    /// <summary>The technology to which the tree scrolls: the first unpaid one that blocks the player's progress.</summary>
    ITechTreeTechnology? GetScrollToTechnology();

    string GetGameStateSceneName();

    string GetResearchDialogSceneName();

    ITechTreeTechnology? GetLastTechnology();

    bool IsTechnologyPaid(ITechTreeTechnology technology);

    /// <summary>Whether the technology has all its knowledge points. Its price in resources may still be unpaid.</summary>
    bool IsTechnologyResearched(ITechTreeTechnology? technology);

    bool IsLastTechnology(ITechTreeTechnology technology);
}
