using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>A button that opens the daily or the weekly quests. It also shows how many of them are completed.</summary>
public sealed class SeasonPassQuestButton : HighlightableMenuEntry
{
    [Wired] private readonly Sprite selectedBackground = null!, unselectedBackground = null!;
    [Wired] private readonly Image background = null!;
    [Wired] private readonly Text counterText = null!;
    [Wired] private readonly Node selectedBorder = null!;
    [Wired] private readonly Button button = null!;

    public override void SetHighlight(bool highlighted)
    {
        background.Sprite = highlighted ? selectedBackground : unselectedBackground;
        selectedBorder.SetActive(highlighted);
    }

    /// <summary>Sets the action for a click, in place of any earlier action.</summary>
    public void SetListener(Action action)
    {
        button.RemoveAllListeners();
        button.Clicked += action;
    }

    public void SetCounterText(string text) => counterText.Text = text;
}
