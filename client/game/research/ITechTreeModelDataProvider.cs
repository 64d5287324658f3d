namespace Tessary.Client.Game.Research;

/// <summary>The player's own tree; empty until the server's answer is in.</summary>
public interface ITechTreeModelDataProvider
{
    IReadOnlyList<ITechTreeTechnology> GetTechnologyChildren(ITechTreeTechnology technology);

    IReadOnlyList<ITechTreeTechnology> GetTechnologyParents(ITechTreeTechnology technology);

    bool HasTechnologyParent(ITechTreeTechnology technology, ITechTreeTechnology parent);

    bool HasTechnologyWithId(string id);

    /// <summary>A new list.</summary>
    List<ITechTreeTechnology> GetAllTechnologies();

    ITechTreeTechnology? GetTechnologyWithId(string? id);

    ITechTreeGroup? GetTechTreeGroupAtIndex(int groupNumber);

    TechState GetState(ITechTreeTechnology technology);

    /// <summary>Whether every technology on the way to it is paid.</summary>
    bool AreParentsCompleted(string id);

    /// <summary>0 for one that the tree does not hold.</summary>
    int GetGroupIndexByTechnologyId(string id);

    int GetNumberOfGroups();

    /// <summary>How many the player has to spend.</summary>
    int GetCurrentKnowledgePoints();

    /// <summary>The first that keeps the player from going on.</summary>
    ITechTreeTechnology? GetScrollToTechnology();

    string GetGameStateSceneName();

    string GetResearchDialogSceneName();

    ITechTreeTechnology? GetLastTechnology();

    bool IsTechnologyPaid(ITechTreeTechnology technology);

    /// <summary>Whether it has all its knowledge points, paid or not.</summary>
    bool IsTechnologyResearched(ITechTreeTechnology? technology);

    bool IsLastTechnology(ITechTreeTechnology technology);
}
