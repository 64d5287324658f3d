namespace Tessary.Client.Game.Research;

/// <summary>A column of the tech tree.</summary>
public interface ITechTreeGroup
{
    /// <summary>0 for the first column.</summary>
    int GroupNumber { get; }

    ITechTreeGroup? ParentGroup { get; }

    ITechTreeGroup? ChildGroup { get; set; }

    /// <summary>
    /// Inserts the technology by its sibling index. If several have the same index, the one added last comes first.
    /// </summary>
    void AddTechnology(ITechTreeTechnology technology);

    /// <summary>The column's technologies from top to bottom.</summary>
    IReadOnlyList<ITechTreeTechnology> GetAllTechnologyIDs();

    /// <summary>Replaces the column's technology that has the same id, if there is one.</summary>
    void UpdateTech(ITechTreeTechnology technology);
}

public sealed class TechTreeGroup : ITechTreeGroup
{
    private readonly List<ITechTreeTechnology> technologies = [];

    public TechTreeGroup(ITechTreeGroup? parent)
    {
        ParentGroup = parent;
        if (parent is null)
            return;
        GroupNumber = parent.GroupNumber + 1;
        parent.ChildGroup = this;
    }

    public int GroupNumber { get; }

    public ITechTreeGroup? ParentGroup { get; }

    public ITechTreeGroup? ChildGroup { get; set; }

    public void AddTechnology(ITechTreeTechnology technology)
    {
        var sibling = technology.TechTreeTechnologyConfig.SiblingIndex;
        var place = technologies.FindIndex(other => other.TechTreeTechnologyConfig.SiblingIndex >= sibling);
        technologies.Insert(place < 0 ? technologies.Count : place, technology);
    }

    public IReadOnlyList<ITechTreeTechnology> GetAllTechnologyIDs() => technologies;

    public void UpdateTech(ITechTreeTechnology technology)
    {
        for (var i = 0; i < technologies.Count; i++)
        {
            if (technologies[i].Id == technology.Id)
                technologies[i] = technology;
        }
    }
}
