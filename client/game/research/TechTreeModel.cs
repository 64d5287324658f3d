/*
 * Holds the player's research tree and answers questions about its state. A start response goes
 * through Enter, which picks the technologies, BuildGroups, which arranges them in columns, and
 * UpdateSections, which gathers the columns into chapters. Later responses replace single
 * technologies through UpdateTechnology. As technologies never change, each new one must replace
 * the old one in the dictionary, the columns and lastTechnology alike. Signals tell the views
 * about each step.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research;

public interface ITechTreeModelGetter
{
    IReadOnlyList<ITechTreeSection> GetSections();

    List<ITechTreeTechnology> GetTechnologies();

    /// <summary>
    /// The key is the number of the column with which the section begins.
    /// </summary>
    IReadOnlyDictionary<int, ITechTreeSection> GetSectionsByFirstGroupIndex();
}

public interface ITechTreeModelSetters
{
    /// <summary>
    /// Rebuilds the tree from the technologies of the player's race. Leaves out technologies whose feature flag is off.
    /// </summary>
    void InitTechnologiesWithFeatureFlags(
        IReadOnlyCollection<TechnologyVO>? technologies, Race? playerRace, IFeatureModelDataProvider features);

    /// <summary>
    /// Takes the new progress of one technology that is already in the tree.
    /// </summary>
    void UpdateTechnology(TechnologyVO technology);
}

public sealed class TechTreeModel(
    IResearchTechnologiesConfigDataProvider configs, IResearchTechnologySectionsConfigDataProvider sectionConfigs,
    IResourceModelDataProvider resources, TechTreeModelInitializedSignal.Trigger initialized,
    TechTreeTechnologyUpdatedSignal.Trigger technologyUpdated, TechTreeSectionsUpdatedSignal.Trigger sectionsUpdated,
    TechTreeTechnologyUnlockedSignal.Trigger technologyUnlocked, TechTreeGateUnlockedSignal.Trigger gateUnlocked)
    : InvalidatableModel, ITechTreeModelSetters, ITechTreeModelDataProvider, ITechTreeModelGetter
{
    private const string HUMANS_ROOT_TECHNOLOGY_ID = "humans_root", ELVES_ROOT_TECHNOLOGY_ID = "elves_root";

    private readonly Dictionary<int, ITechTreeGroup> allGroupsByIndex = [];
    private readonly OrderedDictionary<string, ITechTreeTechnology> technologiesById = [];
    /// <summary>
    /// Column number by technology id. Holds only technologies that can be reached from the root.
    /// </summary>
    private readonly Dictionary<string, int> groupIndexByTechnologyId = [];
    private readonly List<ITechTreeSection> sections = [];
    private readonly Dictionary<int, ITechTreeSection> technologySectionByFirstGroupIndex = [];
    /// <summary>
    /// The root is not a technology of the tree. Only its config is kept, for the ids of the first
    /// column.
    /// </summary>
    private ITechTreeTechnologyConfig? rootTechnologyConfig;
    /// <summary>
    /// The technology of the highest chapter, where the tree ends.
    /// </summary>
    private ITechTreeTechnology? lastTechnology;

    public void InitTechnologiesWithFeatureFlags(
        IReadOnlyCollection<TechnologyVO>? technologies, Race? playerRace, IFeatureModelDataProvider features)
    {
        allGroupsByIndex.Clear();
        technologiesById.Clear();
        groupIndexByTechnologyId.Clear();
        rootTechnologyConfig = null;
        var firstGroup = new TechTreeGroup(null);
        // The first column exists even if the technologies turn out to be unusable.
        allGroupsByIndex[0] = firstGroup;
        Enter(technologies ?? [], playerRace, features);
        // The root does not count here, so a response with nothing but the root is also reported.
        if (technologiesById.Count == 0)
        {
            ErrorTracking.RecordException("TechTreeUnableToParseTechnologies", "Could not find any technologies to parse!");
        }
        else if (rootTechnologyConfig is null)
        {
            ErrorTracking.RecordException("TechTreeRootMissing", $"The technologies of {playerRace} have no root to begin with.");
        }
        else
        {
            BuildGroups(firstGroup, TechnologiesWithIds(rootTechnologyConfig.ChildrenIds));
            UpdateSections();
        }

        // Fires after an error too, so listeners must cope with an empty tree.
        initialized.Fire();
    }

    public void UpdateTechnology(TechnologyVO vo)
    {
        // Ignores technologies that are not in the tree, because no column shows them.
        if (!technologiesById.TryGetValue(vo.id, out var old))
            return;
        // The server sends only the progress, so the config is carried over.
        var technology = new TechTreeTechnology(vo, old.TechTreeTechnologyConfig);
        // An answer that changes nothing sends no signals.
        if (technology.Equals(old))
            return;
        technologiesById[vo.id] = technology;
        // Goes through all columns, because a technology can stand in more than one. See
        // BuildGroups.
        foreach (var group in allGroupsByIndex.Values)
            group.UpdateTech(technology);
        if (lastTechnology?.Id == vo.id)
            lastTechnology = technology;
        // Comes after all replacements, so listeners that query the model already see the new
        // state.
        technologyUpdated.Fire(technology);
        if (old.HasLockedGate() && !technology.HasLockedGate())
        {
            // Chapters count from 1 and the list from 0, so chapter 3 is at place 2. If there is
            // no such section, no gate signal is sent. The signal carries the section built before
            // this update, which UpdateSections then replaces.
            if (sections.ElementAtOrDefault(technology.TechTreeTechnologyConfig.Section - 1) is { } section)
                gateUnlocked.Fire(technology.TechTreeTechnologyConfig.Gate!, section);
            UpdateSections();
        }

        // Compares old and new, so the signal fires only on the step to paid and not on later
        // updates.
        if (!old.Progress.IsPaid && technology.Progress.IsPaid)
            technologyUnlocked.Fire(technology);
    }

    public IReadOnlyList<ITechTreeTechnology> GetTechnologyChildren(ITechTreeTechnology technology) =>
        TechnologiesWithIds(technology.TechTreeTechnologyConfig.ChildrenIds);

    public IReadOnlyList<ITechTreeTechnology> GetTechnologyParents(ITechTreeTechnology technology) =>
        TechnologiesWithIds(technology.TechTreeTechnologyConfig.ParentIds);

    public bool HasTechnologyParent(ITechTreeTechnology technology, ITechTreeTechnology parent) =>
        technology.TechTreeTechnologyConfig.ParentIds.Contains(parent.Id) && HasTechnologyWithId(parent.Id);

    public bool HasTechnologyWithId(string id) => technologiesById.ContainsKey(id);

    /// <summary>
    /// Returns a new list, so callers may change it without touching the tree.
    /// </summary>
    public List<ITechTreeTechnology> GetAllTechnologies() => [.. technologiesById.Values];

    public List<ITechTreeTechnology> GetTechnologies() => GetAllTechnologies();

    public ITechTreeTechnology? GetTechnologyWithId(string? id) => id is null ? null : technologiesById.GetValueOrDefault(id);

    public ITechTreeGroup? GetTechTreeGroupAtIndex(int groupNumber) => allGroupsByIndex.GetValueOrDefault(groupNumber);

    /// <summary>
    /// The order of the checks decides: a technology with a closed gate and unpaid parents is GATE,
    /// not LOCKED. Points count only after both, so 30 of 30 points mean RESEARCHED and 29 mean
    /// RESEARCHING.
    /// </summary>
    public TechState GetState(ITechTreeTechnology technology) =>
        technology.Progress.IsPaid ? TechState.PAID
        : technology.HasLockedGate() ? TechState.GATE
        : !AreParentsCompleted(technology.Id) ? TechState.LOCKED
        : technology.Progress.CurrentKnowledgePoints >= technology.TechTreeTechnologyConfig.MaxKnowledgePoints
            ? TechState.RESEARCHED
            : TechState.RESEARCHING;

    /// <summary>
    /// An unknown id counts as completed.
    /// </summary>
    public bool AreParentsCompleted(string id) =>
        GetTechnologyWithId(id) is not { } technology || AreParentsCompleted(technology, []);

    /// <summary>
    /// Gives 0 for an unknown id, which is also the number of the first column. Check
    /// HasTechnologyWithId first if the difference matters.
    /// </summary>
    public int GetGroupIndexByTechnologyId(string id) => groupIndexByTechnologyId.GetValueOrDefault(id);

    public int GetNumberOfGroups() => allGroupsByIndex.Count;

    public int GetCurrentKnowledgePoints() => resources.GetResourceByType(ResourceType.KNOWLEDGE_POINTS);

    /// <summary>
    /// Searches the columns from the left and takes the lowest match of the first column that has
    /// one. Column numbers have no gaps, so the first missing number ends the search. The result is
    /// null if nothing blocks the way.
    /// </summary>
    public ITechTreeTechnology? GetScrollToTechnology()
    {
        for (var number = 0; allGroupsByIndex.TryGetValue(number, out var group); number++)
        {
            if (group.GetAllTechnologyIDs().LastOrDefault(IsFirstBlocking) is { } blocking)
                return blocking;
        }

        return null;
    }

    public string GetGameStateSceneName() => SceneNames.TechTree;

    public string GetResearchDialogSceneName() => SceneNames.TechTreeDetailPanel;

    public ITechTreeTechnology? GetLastTechnology() => lastTechnology;

    public bool IsTechnologyPaid(ITechTreeTechnology technology) => GetState(technology) == TechState.PAID;

    /// <summary>
    /// A paid technology counts as researched too, and null does not.
    /// </summary>
    public bool IsTechnologyResearched(ITechTreeTechnology? technology) =>
        technology is not null && GetState(technology) is TechState.RESEARCHED or TechState.PAID;

    public bool IsLastTechnology(ITechTreeTechnology technology) => lastTechnology?.Id == technology.Id;

    /// <summary>
    /// This is the model's own list, which UpdateSections empties and refills. Copy it to keep a
    /// snapshot.
    /// </summary>
    public IReadOnlyList<ITechTreeSection> GetSections() => sections;

    public IReadOnlyDictionary<int, ITechTreeSection> GetSectionsByFirstGroupIndex() => technologySectionByFirstGroupIndex;

    public override void Invalidate()
    {
        allGroupsByIndex.Clear();
        technologiesById.Clear();
        groupIndexByTechnologyId.Clear();
        sections.Clear();
        technologySectionByFirstGroupIndex.Clear();
        rootTechnologyConfig = null;
        lastTechnology = null;
    }

    private void Enter(IReadOnlyCollection<TechnologyVO> technologies, Race? playerRace, IFeatureModelDataProvider features)
    {
        // Any race other than Humans, null included, gets the elves' root.
        var rootId = playerRace == Race.Humans ? HUMANS_ROOT_TECHNOLOGY_ID : ELVES_ROOT_TECHNOLOGY_ID;
        foreach (var vo in technologies)
        {
            // A technology left out here is missing for the whole tree: lookups of children and
            // parents pass over its id.
            if (configs.GetResearchTechnologyConfigById(vo.id) is not { } config
                || !features.IsFeatureFlagEnabled(config.FeatureFlag))
                continue;
            if (config.Id == rootId)
            {
                rootTechnologyConfig = config;
            }
            else if (config.Race == playerRace)
            {
                var technology = new TechTreeTechnology(vo, config);
                technologiesById[technology.Id] = technology;
                // With equal chapters the later one wins: for chapters 3, 5, 5 it is the second
                // technology of chapter 5.
                if (lastTechnology is null || config.Section >= lastTechnology.TechTreeTechnologyConfig.Section)
                    lastTechnology = technology;
            }
        }
    }

    /// <summary>
    /// Fills the tree column by column, each from the children of the one before. If A leads to B
    /// and C, and B also leads to C, then C stands in columns 1 and 2, and its index is the later
    /// one, 2.
    /// </summary>
    private void BuildGroups(ITechTreeGroup group, List<ITechTreeTechnology> technologies)
    {
        while (true)
        {
            foreach (var technology in technologies)
            {
                group.AddTechnology(technology);
                groupIndexByTechnologyId[technology.Id] = group.GroupNumber;
            }

            // Distinct keeps a child with several parents in this column from being added to the
            // next column more than once.
            technologies = [.. group.GetAllTechnologyIDs().SelectMany(GetTechnologyChildren).Distinct()];
            if (technologies.Count == 0)
                return;
            // Without a cycle, the tree cannot have more groups than technologies.
            if (allGroupsByIndex.Count >= technologiesById.Count)
            {
                ErrorTracking.RecordException("TechTreeIsCyclic", $"{technologies[0].Id} comes after itself in the tech tree.");
                return;
            }

            group = new TechTreeGroup(group);
            allGroupsByIndex[group.GroupNumber] = group;
        }
    }

    /// <summary>
    /// Starts a section wherever the chapter changes from one column to the next: chapters 1, 1, 2
    /// give sections that begin at columns 0 and 2. The section objects are created anew each time.
    /// </summary>
    private void UpdateSections()
    {
        sections.Clear();
        technologySectionByFirstGroupIndex.Clear();
        var number = 1;
        for (var group = GetTechTreeGroupAtIndex(0); group is not null; group = group.ChildGroup)
        {
            var first = group.GetAllTechnologyIDs().FirstOrDefault();
            // The topmost technology speaks for its column. An empty column keeps the number
            // before it.
            number = first?.TechTreeTechnologyConfig.Section ?? number;
            if (sections.LastOrDefault()?.SectionNumber == number)
                continue;
            // The first column is never locked. Any other section opens only when its topmost
            // first technology has an unlocked gate.
            var section = new TechTreeSection(
                number, sectionConfigs.GetResearchTechnologySectionConfigByIndex(number), group, sections.LastOrDefault(),
                isLocked: group.GroupNumber != 0 && first?.Progress.HasUnlockedGate != true);
            sections.Add(section);
            technologySectionByFirstGroupIndex[group.GroupNumber] = section;
        }

        sectionsUpdated.Fire();
    }

    /// <summary>
    /// Keeps the order of the ids and drops those that are not in the tree.
    /// </summary>
    private List<ITechTreeTechnology> TechnologiesWithIds(IReadOnlyList<string> ids) =>
        [.. ids.Select(GetTechnologyWithId).OfType<ITechTreeTechnology>()];

    /// <summary>
    /// Checks all ancestors, not just the direct parents. Parents outside the tree, such as the
    /// root, are ignored, which leaves the first column free. The visited set ends cycles and saves
    /// repeated work: a parent met twice has already passed, or the search would have stopped.
    /// </summary>
    private bool AreParentsCompleted(ITechTreeTechnology technology, HashSet<string> visited)
    {
        foreach (var parentId in technology.TechTreeTechnologyConfig.ParentIds)
        {
            if (GetTechnologyWithId(parentId) is { } parent && visited.Add(parentId)
                && (!parent.Progress.IsPaid || !AreParentsCompleted(parent, visited)))
                return false;
        }

        return true;
    }

    /// <summary>
    /// An unpaid technology counts if it is the last one, if one of its children leads further, or
    /// if a child is already researched. An unpaid side branch that leads nowhere is passed over,
    /// so the view does not scroll back to it.
    /// </summary>
    private bool IsFirstBlocking(ITechTreeTechnology technology)
    {
        if (technology.Progress.IsPaid)
            return false;
        var children = GetTechnologyChildren(technology);
        return IsLastTechnology(technology) || children.Any(child => GetTechnologyChildren(child).Count > 0)
            || children.Any(child => IsTechnologyResearched(child) || GetTechnologyChildren(child).Any(IsTechnologyResearched));
    }
}
