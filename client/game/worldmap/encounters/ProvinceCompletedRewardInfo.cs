/*
 * Supplies the reward screen for a completed province, with the province's rewards and a text that
 * depends on the result and the province group. The title, headline, image and quest giver are
 * null.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class ProvinceCompletedRewardInfo(UnlockEncounterResult result, ProvinceGroup group) : IRewardScreenInfo
{
    public string? CustomTitle => null;

    public string? CustomHeadline => null;

    public Sprite? MainImage => null;

    public string? QuestGiverName => null;

    public string? QuestGiverId => null;

    /// <summary>
    /// Production boosts are missing here, because UnlockEncounterResult keeps them out of
    /// ProvinceRewards. They get a screen of their own.
    /// </summary>
    public IReadOnlyList<IReward> GetRewards() => [.. result.ProvinceRewards.GetRewards()];

    public string GetRewardText()
    {
        // Comes before the group check, so a tournament province that also yields an expansion
        // shows the expansion text.
        if (result.HasExpansionUnlocked)
        {
            return this._(
                "With all this knowledge we can now safely expand our city. You can find a new City Expansion in the Buildings menu.");
        }

        if (group == ProvinceGroup.TOURNAMENTS)
        {
            return this._(
                "TOURNAMENTS|You finished a level of the Tournament! By doing so you also unlocked an additional Tournament for another "
                + "Province!");
        }

        return this._("This province is now completely explored and secure.") + " " + this._(
            "Investigate other Provinces to gather more knowledge and find more Relics. By doing so you might even find ways to expand "
            + "your city!");
    }
}
