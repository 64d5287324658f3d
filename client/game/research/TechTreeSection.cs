/*
 * Holds one chapter of the tech tree and links it to its neighbours as a doubly linked list. Only
 * the child link can change after construction.
 */
namespace Tessary.Client.Game.Research;

/// <summary>A chapter of the tech tree, which spans one or more columns.</summary>
public interface ITechTreeSection
{
    /// <summary>The number of the chapter, starting at 1.</summary>
    int SectionNumber { get; }

    ITechTreeTechnologySectionConfig? Config { get; }

    ITechTreeGroup FirstGroupInSection { get; }

    ITechTreeSection? ParentSection { get; }

    ITechTreeSection? ChildSection { get; set; }

    bool IsLocked { get; }
}

public sealed class TechTreeSection : ITechTreeSection
{
    public TechTreeSection(
        int number, ITechTreeTechnologySectionConfig? config, ITechTreeGroup firstGroup, ITechTreeSection? parent, bool isLocked)
    {
        SectionNumber = number;
        Config = config;
        FirstGroupInSection = firstGroup;
        ParentSection = parent;
        IsLocked = isLocked;
        // Building a chapter also changes its parent, so the parent must exist first: creating
        // chapter 2 with chapter 1 as parent sets chapter 1's child. A later chapter with the same
        // parent replaces that link.
        parent?.ChildSection = this;
    }

    public int SectionNumber { get; }

    public ITechTreeTechnologySectionConfig? Config { get; }

    public ITechTreeGroup FirstGroupInSection { get; }

    public ITechTreeSection? ParentSection { get; }

    public ITechTreeSection? ChildSection { get; set; }

    public bool IsLocked { get; }
}
