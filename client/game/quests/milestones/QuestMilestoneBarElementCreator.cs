/*
 * Instantiates elements from templates and positions them between 0 and 1 along the bar. AddMarker
 * uses CreateElement for the tick markers, which ClearMarkers removes again.
 */
namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Adds markers and other elements to the milestones' bar.</summary>
public sealed class QuestMilestoneBarElementCreator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template tickMarkerTemplate = null!;
    [Wired] private readonly Node tickMarkerParent = null!;

    public T CreateElement<T>(Template template, Node parent, float position) where T : QuestMilestoneBarElement
    {
        var element = Container.Instantiate<T>(template, parent);
        element.SetPosition(position);
        return element;
    }

    public void AddMarker(float position) =>
        CreateElement<QuestMilestoneBarElement>(tickMarkerTemplate, tickMarkerParent, position);

    public void ClearMarkers() => Clear(tickMarkerParent);

    public static void Clear(Node parent)
    {
        // Iterates over a copy, because destroying a child may change the parent's list. All
        // children go, including any that were not created here.
        foreach (var child in parent.Children.ToArray())
            child.Destroy();
    }
}
