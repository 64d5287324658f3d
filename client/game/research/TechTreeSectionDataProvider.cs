namespace Tessary.Client.Game.Research;

/// <summary>The tree's chapters, and which columns belong to them.</summary>
public interface ITechTreeSectionDataProvider
{
    /// <summary>The chapter that begins with this column, if one does.</summary>
    ITechTreeSection? GetSectionByFirstTechnologyGroupIndex(int groupNumber);

    IReadOnlyList<ITechTreeSection> GetAllSections();

    /// <param name="number">From 1.</param>
    ITechTreeSection? GetSectionByNumber(int number);

    /// <summary>The chapter that this column is in; null only for an empty tree.</summary>
    ITechTreeSection? GetTechnologySectionWithGroupNumber(int groupNumber);

    List<ITechTreeTechnology> GetAllTechnologiesOfSection(int number);
}

public sealed class TechTreeSectionDataProvider(ITechTreeModelGetter model) : ITechTreeSectionDataProvider
{
    public ITechTreeSection? GetSectionByFirstTechnologyGroupIndex(int groupNumber) =>
        model.GetSectionsByFirstGroupIndex().GetValueOrDefault(groupNumber);

    public IReadOnlyList<ITechTreeSection> GetAllSections() => model.GetSections();

    public ITechTreeSection? GetSectionByNumber(int number) => model.GetSections().ElementAtOrDefault(number - 1);

    public ITechTreeSection? GetTechnologySectionWithGroupNumber(int groupNumber)
    {
        var sections = model.GetSections();
        return sections.LastOrDefault(section => section.FirstGroupInSection.GroupNumber <= groupNumber)
            ?? sections.FirstOrDefault();
    }

    public List<ITechTreeTechnology> GetAllTechnologiesOfSection(int number) =>
        model.GetTechnologies().FindAll(technology => technology.TechTreeTechnologyConfig.Section == number);
}
