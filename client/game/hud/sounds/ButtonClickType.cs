namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>A sound of the interface.</summary>
public sealed record ButtonClickType(string FileName)
{
    public static readonly ButtonClickType CLICK = new("click");
    public static readonly ButtonClickType BIG_REWARD = new("reward.big");
    public static readonly ButtonClickType SMALL_REWARD = new("reward.small");
    public static readonly ButtonClickType QUEST_FINISHED = new("quest.finished");
}
