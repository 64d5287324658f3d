namespace Tessary.Client.Game.Quests;

/// <summary>One condition of a quest, ready to be drawn.</summary>
/// <param name="PayInCallback">What the button to pay does, where there is one.</param>
/// <param name="ShouldFade">Another condition of its group has been met in its place.</param>
/// <param name="ShouldShowOrConnector">It is an alternative to the one before.</param>
/// <param name="ShouldNotCapCurrentProgress">The text may show more than the target.</param>
/// <param name="Hint">Empty for a row without a tooltip.</param>
public sealed record QuestProgressViewInfo(
    int Progress, int MaxProgress, Sprite? Icon = null, string? Description = null, Action? PayInCallback = null,
    bool ShouldFade = false, bool ShouldShowOrConnector = false, bool ShouldNotCapCurrentProgress = false, string? Hint = null);
