/*
 * Decides whether the player may be asked for a rating, and stores the facts for this decision in
 * the player preferences. The popup is allowed if the reminder date has passed, the player has not
 * rated yet, and a milestone of the player's race is researched. RatingController writes the date
 * and the rated flag through the setter interface.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Services.Rating;

public interface IRatingModelDataProvider
{
    bool ShouldOpenRatingPopup();
}

public interface IRatingModelSetter
{
    void SetHasRated(bool hasRated);

    /// <summary>Sets in how many days the game may ask for a rating again.</summary>
    void SetReminder(int days);
}

/// <summary>Remembers on this device, separately for each player, whether and when to ask for a rating.</summary>
public sealed class RatingModelDataProvider(
    IOwnPlayerModelDataProvider player, ICityEntityConfigsModelDataProvider configs, ICityResearchDataProvider research)
    : IRatingModelDataProvider, IRatingModelSetter
{
    /// <summary>
    /// One researched entry of the matching list is enough. The ids must match those in the city
    /// entity configs.
    /// </summary>
    private static readonly string[] HumanMilestones = ["O_Humans_Armory_1", "Y_Humans_Trader_1"];
    private static readonly string[] ElvenMilestones = ["O_Elves_Armory_1", "Y_Elves_Trader_1"];

    /// <summary>
    /// The player's id is part of both keys, so accounts on one device do not share their state.
    /// Changing a key's text would lose the values stored so far.
    /// </summary>
    private string HasRatedKey => $"has_rated_before{player.Id}";

    private string ReminderKey => $"rating_popup_remind_time{player.Id}";

    /// <summary>
    /// The cheap stored checks come first, and milestones are looked up only if both pass. Any race
    /// other than Humans uses the Elven list.
    /// </summary>
    public bool ShouldOpenRatingPopup() => PlayerPrefsHelper.GetDate(ReminderKey) <= GameClock.UtcNow
        && !PlayerPrefsHelper.GetBool(HasRatedKey)
        && Array.Exists(player.Race == Race.Humans ? HumanMilestones : ElvenMilestones, CheckForUnlock);

    public void SetHasRated(bool hasRated) => PlayerPrefsHelper.SetBool(HasRatedKey, hasRated);

    /// <summary>
    /// Counts from now and replaces an earlier date: with 3 days, the popup is blocked for the next
    /// 72 hours.
    /// </summary>
    public void SetReminder(int days) => PlayerPrefsHelper.SetDate(ReminderKey, GameClock.UtcNow.AddDays(days));

    /// <summary>
    /// An id without a config counts as not researched.
    /// </summary>
    private bool CheckForUnlock(string id) =>
        configs.GetCityEntityConfigForEntityId(id) is { } config && research.IsEntityResearched(config);
}
