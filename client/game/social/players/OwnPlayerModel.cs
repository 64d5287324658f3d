/*
 * Holds the signed-in player's data and announces changes to it. Readers use
 * IOwnPlayerModelDataProvider, and writers use IOwnPlayerModelSetters; OwnPlayerModel implements
 * both. SetUserData must come before any read of the chapter number, because a nonzero Id marks
 * the data as loaded. The other setters then change single parts, and Invalidate puts everything
 * back to 0, false or null.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Players;

/// <summary>
/// The signed-in player. Most values are 0 or null until the start-up data has arrived, and again after a logout.
/// </summary>
public interface IOwnPlayerModelDataProvider : IPlayerIdentity
{
    string? CityName { get; }

    /// <summary>The research chapter that the player has reached.</summary>
    ITechTreeTechnologySectionConfig? TechnologySection { get; }

    /// <summary>
    /// The number of the research chapter. Reading it before the start-up data has arrived reports an error and returns 1.
    /// </summary>
    int TechnologySectionIndex { get; }

    int Rank { get; }

    int Points { get; }

    string? PortraitId { get; }

    /// <summary>Sentient and ascended goods are unlocked by later research chapters. Other sets are always unlocked.</summary>
    bool HasUnlockedResourcesSetID(ResourceSetId id);
}

/// <summary>Every method fires <see cref="PlayerModelUpdatedSignal"/>.</summary>
public interface IOwnPlayerModelSetters
{
    bool IsNameChangeable { get; set; }

    void SetUserData(CityUserDataVO user);

    void SetTechnologySection(int index);

    void SetUserName(string name);

    void SetRank(RankingVO ranking);

    void SetPortrait(string portraitId);

    void SetCityName(string name);
}

public sealed class OwnPlayerModel(
    PlayerModelUpdatedSignal.Trigger updated,
    PlayerModelRaceUpdatedSignal.Trigger raceUpdated,
    PlayerReachedNewTechtreeChapterSignal.Trigger reachedChapter,
    IResearchTechnologySectionConfigsModel sections) : InvalidatableModel, IOwnPlayerModelDataProvider, IOwnPlayerModelSetters
{
    private const int FirstSentientChapter = 12, FirstAscendedChapter = 18;

    /// <summary>
    /// Also tells TechnologySectionIndex whether the data is loaded: 0 means that it is not.
    /// </summary>
    public int Id { get; private set; }

    public Race? Race { get; private set; }

    public string? Username { get; private set; }

    public string? CityName { get; private set; }

    public ITechTreeTechnologySectionConfig? TechnologySection { get; private set; }

    public int TechnologySectionIndex
    {
        get
        {
            if (Id != 0)
                return field;
            ErrorTracking.RecordException(
                "TechSectionIndexAccessedWithoutInit", "Tech index was accessed without being initialized. Check stack trace.");
            return 1;
        }
        private set;
    }

    public int Rank { get; private set; }

    public int Points { get; private set; }

    public string? PortraitId { get; private set; }

    public bool IsNameChangeable { get; set; }

    /// <summary>
    /// In chapter 15, for example, sentient goods are unlocked (15 &gt;= 12) and ascended goods are
    /// not (15 &lt; 18). For other sets the chapter is not read, so asking about them before
    /// start-up reports no error.
    /// </summary>
    public bool HasUnlockedResourcesSetID(ResourceSetId id) =>
        id == ResourceSetId.SENTIENT_GOODS ? TechnologySectionIndex >= FirstSentientChapter
        : id != ResourceSetId.ASCENDED_GOODS || TechnologySectionIndex >= FirstAscendedChapter;

    /// <summary>
    /// Rank, points and IsNameChangeable are not part of this record and keep their values.
    /// </summary>
    public void SetUserData(CityUserDataVO user)
    {
        var formerRace = Race;
        Id = user.player_id;
        Race = Race.RaceForString(user.race);
        Username = user.user_name;
        CityName = user.city_name;
        TechnologySection = new TechTreeTechnologySectionConfig(user.technologySection);
        TechnologySectionIndex = TechnologySection.Index;
        PortraitId = user.portrait_id;
        // Compared with the race before the call, so the first load of a race fires too. Both
        // signals come after all the assignments, so that listeners never read a mix of old and
        // new values.
        if (Race != formerRace)
            raceUpdated.Fire();
        updated.Fire();
    }

    /// <summary>
    /// Going from chapter 3 to 4 stores 4, looks up its config, and fires first the chapter signal
    /// and then the general one. Setting the same chapter again fires only the general one.
    /// </summary>
    public void SetTechnologySection(int index)
    {
        // Read through the property, so the player's data should be loaded first: without an Id
        // this reports an error and gives 1.
        var former = TechnologySectionIndex;
        if (index != former)
        {
            TechnologySectionIndex = index;
            TechnologySection = sections.GetResearchTechnologySectionConfigByIndex(index);
            // A former value of 0 means that no chapter was known, so the new one is not announced
            // as an advance.
            if (former != 0)
                reachedChapter.Fire(TechnologySection);
        }

        updated.Fire();
    }

    public void SetUserName(string name)
    {
        Username = name;
        updated.Fire();
    }

    /// <summary>
    /// Rank and points are stored together before the signal, so listeners see a matching pair.
    /// </summary>
    public void SetRank(RankingVO ranking)
    {
        Rank = ranking.rank;
        Points = ranking.points;
        updated.Fire();
    }

    public void SetPortrait(string portraitId)
    {
        PortraitId = portraitId;
        updated.Fire();
    }

    public void SetCityName(string name)
    {
        CityName = name;
        updated.Fire();
    }

    /// <summary>
    /// Fires no signal. As Race becomes null, the next SetUserData with a race fires the race
    /// signal, even if it is the same race as before.
    /// </summary>
    public override void Invalidate()
    {
        Id = 0;
        TechnologySectionIndex = 0;
        Rank = 0;
        Points = 0;
        IsNameChangeable = false;
        Race = null;
        Username = null;
        CityName = null;
        TechnologySection = null;
        PortraitId = null;
    }
}
