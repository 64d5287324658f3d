/*
 * Supplies the texts and rewards for the screen shown after an encounter is solved. The rewards
 * are read from the unlock result and copied into a new list on each call, and the image and quest
 * giver are null.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class EncounterRewardInfo(string? userName, UnlockEncounterResult result) : IRewardScreenInfo
{
    public string? CustomTitle => this._("Encounter solved");

    public string? CustomHeadline => this._("Good news, %s!", userName ?? "");

    public Sprite? MainImage => null;

    public string? QuestGiverName => null;

    public string? QuestGiverId => null;

    public IReadOnlyList<IReward> GetRewards() => [.. result.EncounterRewards.GetRewards()];

    public string GetRewardText() => this._(
        "Against all odds the exploration of this place was successful. With our increased knowledge about this Province, we should be "
        + "well prepared for future investigations.");
}
