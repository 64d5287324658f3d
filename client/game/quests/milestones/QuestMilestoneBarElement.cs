namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Something that stands on the milestones' bar.</summary>
public class QuestMilestoneBarElement : Component
{
    /// <param name="normalizedPosition">From 0 to 1 of the bar's width.</param>
    public void SetPosition(float normalizedPosition) =>
        (Node.AnchorMin, Node.AnchorMax) = (new Vector2(normalizedPosition, 0), new Vector2(normalizedPosition, 1));
}
