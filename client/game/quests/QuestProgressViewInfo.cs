namespace Tessary.Client.Game.Quests;

/// <summary>What a window shows for one condition of a quest.</summary>
/// <param name="PayInCallback">Called when the player clicks on the pay button; null if there is no such button.</param>
/// <param name="ShouldFade">Whether the condition is shown faintly, because the player has met an alternative condition.</param>
/// <param name="ShouldShowOrConnector">Whether the word "or" is shown between this condition and the previous one.</param>
/// <param name="ShouldNotCapCurrentProgress">Whether the shown number may be higher than the target.</param>
/// <param name="Hint">The text of the condition's tooltip; null or empty for no tooltip.</param>
public sealed record QuestProgressViewInfo(
    int Progress, int MaxProgress, Sprite? Icon = null, string? Description = null, Action? PayInCallback = null,
    bool ShouldFade = false, bool ShouldShowOrConnector = false, bool ShouldNotCapCurrentProgress = false, string? Hint = null);
