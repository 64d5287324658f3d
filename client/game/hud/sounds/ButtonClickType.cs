namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>A sound of the interface.</summary>
public sealed record ButtonClickType(string FileName)
{
    public static readonly ButtonClickType CLICK = new("click");
    public static readonly ButtonClickType BIG_REWARD = new("reward.big");
    public static readonly ButtonClickType SMALL_REWARD = new("reward.small");
    public static readonly ButtonClickType QUEST_FINISHED = new("quest.finished");
    public static readonly ButtonClickType BUILDING_PLACED = new("building.placed");
    public static readonly ButtonClickType BUILDING_FINISHED = new("building.finished");
    public static readonly ButtonClickType REFUSED = new("error");
    public static readonly ButtonClickType VICTORY = new("victory");
    public static readonly ButtonClickType DEFEAT = new("defeat");
    public static readonly ButtonClickType TRADE = new("trade");
    public static readonly ButtonClickType SPELL = new("spell");
    public static readonly ButtonClickType MERGE = new("merge");
    public static readonly ButtonClickType DIG = new("dig");
}
