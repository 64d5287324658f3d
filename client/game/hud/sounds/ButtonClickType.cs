/*
 * Names the interface sounds that ButtonSoundsController can play. FileName is the key with which
 * it looks up the clip in BUTTON_CLICK_SOUNDS, so the two must match.
 */
namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>A sound of the interface.</summary>
public sealed record ButtonClickType(string FileName, bool IsJingle = false)
{
    public static readonly ButtonClickType CLICK = new("click");
    /// <summary>
    /// IsJingle makes PlaySoundOneShot announce the clip's length, and BackgroundSoundController
    /// lowers the music for that time. Sounds without it leave the music as it is.
    /// </summary>
    public static readonly ButtonClickType BIG_REWARD = new("reward.big", IsJingle: true);
    public static readonly ButtonClickType SMALL_REWARD = new("reward.small");
    public static readonly ButtonClickType QUEST_FINISHED = new("quest.finished", IsJingle: true);
    public static readonly ButtonClickType BUILDING_PLACED = new("building.placed");
    public static readonly ButtonClickType BUILDING_FINISHED = new("building.finished", IsJingle: true);
    public static readonly ButtonClickType REFUSED = new("error");
    public static readonly ButtonClickType VICTORY = new("victory", IsJingle: true);
    public static readonly ButtonClickType DEFEAT = new("defeat", IsJingle: true);
    public static readonly ButtonClickType TRADE = new("trade");
    public static readonly ButtonClickType SPELL = new("spell");
    public static readonly ButtonClickType MERGE = new("merge");
    public static readonly ButtonClickType DIG = new("dig");
}
