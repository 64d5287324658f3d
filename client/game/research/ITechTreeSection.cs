namespace Tessary.Client.Game.Research;

/// <summary>A chapter as the tree shows it.</summary>
public interface ITechTreeSection
{
    /// <summary>From 1.</summary>
    int SectionNumber { get; }

    ITechTreeTechnologySectionConfig? Config { get; }

    ITechTreeGroup FirstGroupInSection { get; }

    ITechTreeSection? ParentSection { get; }

    ITechTreeSection? ChildSection { get; set; }

    bool IsLocked { get; }
}
