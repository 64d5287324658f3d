/*
 * Holds quest giver ids as compile-time constants, so they can also serve in case labels. Several
 * roles have one id per people, such as humans_general and elves_general, and the caller has to
 * choose between them.
 */
namespace Tessary.Client.Game.Quests.Givers;

/// <summary>The ids of the characters that the client's code uses directly.</summary>
public static class CommonQuestGiverIdConstants
{
    public const string
        GENERAL_HUMANS = "humans_general",
        GENERAL_ELVES = "elves_general",
        MENTOR_HUMANS = "humans_mentor",
        MENTOR_ELVES = "elves_mentor",
        TRADER_HUMANS = "humans_trader",
        TRADER_ELVES = "elves_trader",
        QUESTGIVER_WORKER_HUMANS = "humans_worker",
        QUESTGIVER_WORKER_ELVES = "elves_worker",
        STORYTELLER = "humans_storyteller",
        TOURNAMENT_HERALD = "tournaments_herald",
        WONKY_WALTER = "wonkywalter";
}
