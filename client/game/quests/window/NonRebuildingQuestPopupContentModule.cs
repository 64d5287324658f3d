namespace Tessary.Client.Game.Quests.Window;

/// <summary>
/// Part of a quest window that shows a list, such as the conditions. When the same quest is updated, the views are reused.
/// </summary>
public abstract class NonRebuildingQuestPopupContentModule<T> : AbstractQuestPopupContentModule where T : Component
{
    [Wired] private readonly Node container = null!;

    private readonly Dictionary<int, T> contents = [];
    private IQuest? oldQuest;

    protected IReadOnlyCollection<T> Contents => contents.Values;

    public override void UpdateView(IQuest quest)
    {
        if (oldQuest?.Id != quest.Id)
        {
            foreach (var child in container.Children.ToArray())
                child.Destroy();
            contents.Clear();
        }

        CreateContentMediator(quest);
        oldQuest = quest;
    }

    protected abstract void CreateContentMediator(IQuest quest);

    /// <summary>Returns the existing view with this id, or creates one.</summary>
    protected T GetContent(int id, Template template)
    {
        if (!contents.TryGetValue(id, out var content))
            contents[id] = content = Container.Instantiate<T>(template, container);
        return content;
    }
}
