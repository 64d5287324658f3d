using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Game.Events.SeasonPass.Quests;

/// <summary>Leads to a section of the season's quests and counts those that are done.</summary>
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

    /// <summary>Replaces what a click did before.</summary>
    public void SetListener(Action action)
    {
        button.RemoveAllListeners();
        button.Clicked += action;
    }

    public void SetCounterText(string text) => counterText.Text = text;
}
