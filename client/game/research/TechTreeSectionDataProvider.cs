namespace Tessary.Client.Game.Research;

/// <summary>The chapters of the research tree, called sections. Each one spans several columns, called groups.</summary>
public interface ITechTreeSectionDataProvider
{
    /// <summary>The chapter that begins with the given column; null if no chapter begins there.</summary>
    ITechTreeSection? GetSectionByFirstTechnologyGroupIndex(int groupNumber);

    IReadOnlyList<ITechTreeSection> GetAllSections();

    /// <param name="number">The number of the chapter, starting at 1.</param>
    ITechTreeSection? GetSectionByNumber(int number);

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
