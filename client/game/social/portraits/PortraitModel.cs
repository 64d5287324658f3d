/*
 * Knows which portraits exist and works out which of them the player can choose. SetPortraits has
 * to run before the unlock methods, because ids are turned into configs on arrival and unknown
 * ones are dropped. Portraits unlocked by the server are kept in a list of their own, while normal
 * and research portraits are picked on each request by the player's race and chapter.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitDataProvider
{
    /// <summary>Returns all portraits that the player can choose.</summary>
    List<IPortraitConfig> GetAllAvailablePortraitsForUser();

    List<IPortraitConfig> GetPortraitsUnlockedByResearchChapter(int chapter);

    IPortraitConfig? GetConfigById(string? id);
}

/// <summary>Sets which portraits exist and which of them the player has unlocked.</summary>
public interface IPortraitModelSetter
{
    void SetPortraits(IEnumerable<IPortraitConfig> portraits);

    void SetInitialUnlockedPortraitIds(IEnumerable<string>? ids);

    /// <summary>Unlocks portraits and fires <see cref="NewPortraitsUnlockedSignal"/>.</summary>
    void UnlockNewPortraitsWithIds(IEnumerable<string>? ids);
}

public sealed class PortraitModel(IOwnPlayerModelDataProvider ownPlayer, NewPortraitsUnlockedSignal.Trigger newPortraitsUnlocked)
    : InvalidatableModel, IPortraitDataProvider, IPortraitModelSetter
{
    private readonly OrderedDictionary<string, IPortraitConfig> portraits = [];
    private readonly List<IPortraitConfig> unlocked = [];

    public void SetPortraits(IEnumerable<IPortraitConfig> portraits)
    {
        this.portraits.Clear();
        // If an id occurs twice, the later row wins but keeps the place of the first.
        foreach (var portrait in portraits)
            this.portraits[portrait.Id] = portrait;
    }

    /// <summary>
    /// Replaces the unlocked portraits without a signal; null empties the list.
    /// </summary>
    public void SetInitialUnlockedPortraitIds(IEnumerable<string>? ids)
    {
        unlocked.Clear();
        unlocked.AddRange(Find(ids));
    }

    public void UnlockNewPortraitsWithIds(IEnumerable<string>? ids)
    {
        var added = Find(ids);
        unlocked.AddRange(added);
        // Fires after the portraits are stored, so that listeners already find them available. The
        // list may be empty.
        newPortraitsUnlocked.Fire(added);
    }

    /// <summary>
    /// In chapter 5, research portraits of chapters 3 and 5 are included and those of chapter 6 are
    /// not. Portraits unlocked by the server are not checked for race. Call it after the player's
    /// data is loaded, as the race and the chapter come from there.
    /// </summary>
    public List<IPortraitConfig> GetAllAvailablePortraitsForUser() =>
    [
        .. OfType(PortraitUnlockType.NORMAL).Where(IsForPlayersRace),
        .. unlocked,
        .. OfResearch(portrait => portrait.TechSegment <= ownPlayer.TechnologySectionIndex),
    ];

    /// <summary>
    /// Gives only what this very chapter adds, not the portraits of earlier ones.
    /// </summary>
    public List<IPortraitConfig> GetPortraitsUnlockedByResearchChapter(int chapter) =>
        [.. OfResearch(portrait => portrait.TechSegment == chapter)];

    /// <summary>
    /// A null key would make the dictionary throw, so null is replaced first. An unknown id gives
    /// null.
    /// </summary>
    public IPortraitConfig? GetConfigById(string? id) => portraits.GetValueOrDefault(id ?? "");

    public override void Invalidate()
    {
        portraits.Clear();
        unlocked.Clear();
    }

    /// <summary>
    /// Only the RACE_AND_RESEARCH portraits must also suit the player's race.
    /// </summary>
    private IEnumerable<IPortraitConfig> OfResearch(Func<IPortraitConfig, bool> isUnlocked) =>
        OfType(PortraitUnlockType.RESEARCH).Where(isUnlocked)
            .Concat(OfType(PortraitUnlockType.RACE_AND_RESEARCH).Where(isUnlocked).Where(IsForPlayersRace));

    /// <summary>
    /// An empty result is reported, since static data is expected to have portraits of each type
    /// asked for, but callers still get a usable list.
    /// </summary>
    private List<IPortraitConfig> OfType(PortraitUnlockType type)
    {
        List<IPortraitConfig> found = [.. portraits.Values.Where(portrait => portrait.UnlockType == type)];
        if (found.Count == 0)
            ErrorTracking.RecordException("MissingPortraitsForUnlockType", $"No portraits available for unlock type {type}");
        return found;
    }

    private bool IsForPlayersRace(IPortraitConfig portrait) => portrait.Race == ownPlayer.Race || portrait.Race == Race.All;

    /// <summary>
    /// Keeps the order of the ids. One unknown id does not stop the others from being found.
    /// </summary>
    private List<IPortraitConfig> Find(IEnumerable<string>? ids)
    {
        List<IPortraitConfig> found = [];
        foreach (var id in ids ?? [])
        {
            if (GetConfigById(id) is { } portrait)
                found.Add(portrait);
            else
                ErrorTracking.RecordException("UnknownPortraitId", $"Received unknown unlocked portrait id: {id}");
        }

        return found;
    }
}
