namespace Tessary.Client.Game.Research;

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
