namespace Tessary.Client.Game.Research;

public sealed class TechTreeSection : ITechTreeSection
{
    public TechTreeSection(
        int number, ITechTreeTechnologySectionConfig? config, ITechTreeGroup firstGroup, ITechTreeSection? parent, bool isLocked)
    {
        (SectionNumber, Config, FirstGroupInSection, ParentSection, IsLocked) = (number, config, firstGroup, parent, isLocked);
        parent?.ChildSection = this;
    }

    public int SectionNumber { get; }

    public ITechTreeTechnologySectionConfig? Config { get; }

    public ITechTreeGroup FirstGroupInSection { get; }

    public ITechTreeSection? ParentSection { get; }

    public ITechTreeSection? ChildSection { get; set; }

    public bool IsLocked { get; }
}
