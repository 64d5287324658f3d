using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Portraits;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Shows a group of fellowship members who have all won the same number of encounters.</summary>
public sealed class SpireRankingBubbleMediator : Component
{
    /// <summary>From this number of points on, the tooltip opens below the bubble, because there is no room above.</summary>
    private const int FirstWithTooltipBelow = 38;

    [Wired] private readonly OtherPlayerPortraitMediator[] portraits = [];
    [Wired] private readonly Text countLabel = null!;
    [Wired] private readonly Node countContainer = null!;
    [Wired] private readonly TextTooltip namesTooltip = null!;

    public void Setup(IReadOnlyList<IBasePlayer?> players, int points)
    {
        foreach (var (index, portrait) in portraits.Index())
        {
            portrait.Node.SetActive(index < players.Count);
            if (players.ElementAtOrDefault(index) is { } player)
                portrait.SetPortraitSprite(player.Avatar);
            else
                portrait.SetUnknownPortrait();
        }

        countContainer.SetActive(players.Count > portraits.Length);
        countLabel.Text = $"{players.Count}";
        var (window, side) = points < FirstWithTooltipBelow
            ? (DialogConstants.LowPaddingTextTooltipTop, TooltipPosition.Top)
            : (DialogConstants.LowPaddingTextTooltipBottom, TooltipPosition.Bottom);
        namesTooltip.Dialog = window;
        namesTooltip.SetTooltipPosition(side);
        namesTooltip.SetParam(
            string.Join(", ", players.Select(player => player?.Name).Where(name => !string.IsNullOrEmpty(name))));
    }
}
