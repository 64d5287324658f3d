namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>An element on the milestones' bar, such as a marker or a flag.</summary>
public class QuestMilestoneBarElement : Component
{
    /// <param name="normalizedPosition">The position on the bar, from 0 at the left end to 1 at the right end.</param>
    public void SetPosition(float normalizedPosition) =>
        (Node.AnchorMin, Node.AnchorMax) = (new Vector2(normalizedPosition, 0), new Vector2(normalizedPosition, 1));
}
