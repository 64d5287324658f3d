namespace Tessary.Client.Game.Research;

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
