namespace Tessary.Client.Game.Research;

/// <summary>A column of the tree.</summary>
public interface ITechTreeGroup
{
    /// <summary>0 for the first column.</summary>
    int GroupNumber { get; }

    ITechTreeGroup? ParentGroup { get; }

    ITechTreeGroup? ChildGroup { get; set; }

    /// <summary>Puts it in its place by sibling index; among equals the later comes first.</summary>
    void AddTechnology(ITechTreeTechnology technology);

    /// <summary>The column's technologies from top to bottom.</summary>
    IReadOnlyList<ITechTreeTechnology> GetAllTechnologyIDs();

    /// <summary>Puts the technology in the place of that with its id.</summary>
    void UpdateTech(ITechTreeTechnology technology);
}
