namespace Tessary.Client.Game.Quests.Window;

/// <summary>A part of a quest window.</summary>
public abstract class AbstractQuestPopupContentModule : SceneObjectWithSignalSubscriber
{
    /// <summary>The window content to which this part belongs. Set before the first <see cref="UpdateView"/>.</summary>
    public BaseQuestContentMediator ContainerMediator { get; set; } = null!;

    /// <summary>Whether this part shows a figure where the quest giver stands. The quest giver is then hidden.</summary>
    public virtual bool ReplacesQuestGiver => false;

    /// <summary>Shows the quest. May be called again, for the same quest or for another one.</summary>
    public abstract void UpdateView(IQuest quest);
}
