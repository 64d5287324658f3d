/*
 * Builds a row of chest views under chestParent and switches it between full and narrow width.
 * AddChest fills the row, DestroyAllChests empties it before a rebuild, and both changes of width
 * go through Resize. Collapse hides surplus chests once the row is narrow, and Expand shows them
 * all before it widens. Hiding applies only to the chests present at that moment, so a rebuilt row
 * needs another Collapse.
 */
namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>A row of chests that can collapse to a narrow pile, in which only a few chests are visible.</summary>
public sealed class TournamentRewardProgressChestsView : Component
{
    [Wired] private readonly Template tournamentChestTemplate = null!;
    [Wired] private readonly Node chestParent = null!;
    [Wired] private readonly TournamentChestRewardsTooltip? accumulatedChestTooltip;
    [Wired] private readonly int visibleChestsOnCollapse = 3, collapsedWidth = 50;
    [Wired] private readonly float collapseAnimationDuration = 0.8f;

    [Inject] private readonly Container container = null!;

    private readonly List<TournamentChestView> tournamentChestViews = [];

    /// <summary>
    /// Read from the layout in OnWake, so Collapse and Expand must not run before that. Collapse
    /// takes only the height from it.
    /// </summary>
    private Vector2 expandedSize;

    public void DestroyAllChests()
    {
        tournamentChestViews.ForEach(chest => chest.Node.DestroyNow());
        tournamentChestViews.Clear();
    }

    public void AddChest(TournamentCheckPointTooltipParameter parameter, TournamentChestState state)
    {
        var chest = container.Instantiate<TournamentChestView>(tournamentChestTemplate, chestParent);
        tournamentChestViews.Add(chest);
        chest.Setup(parameter, state);
    }

    public void Show() => chestParent.SetActive(true);

    public void Hide() => chestParent.SetActive(false);

    public void SetAccumulatedTooltipParameter(TournamentCheckPointTooltipParameter parameter) =>
        accumulatedChestTooltip?.SetParam(parameter);

    public void Collapse(bool animated) => Resize(new Vector2(collapsedWidth, expandedSize.Y), animated, () =>
    {
        // Keeps a few chests visible, evenly spread over the row, starting with the last chest. A short row keeps all chests.
        var step = Math.Max(1, tournamentChestViews.Count / visibleChestsOnCollapse);
        var kept = 0;
        foreach (var (index, chest) in Enumerable.Reverse(tournamentChestViews).Index())
        {
            // With 8 chests and 3 to keep, step is 2: counted from the end, indexes 0, 2 and 4
            // stay, and the limit on kept hides index 6. With 2 chests, Math.Max lifts step from 0
            // to 1, which avoids a modulo by zero.
            if (index % step == 0 && kept < visibleChestsOnCollapse)
                kept++;
            else
                chest.Hide();
        }

        accumulatedChestTooltip?.Node.SetActive(true);
        accumulatedChestTooltip?.Node.SiblingIndex = chestParent.Children.Count - 1;
    });

    public void Expand(bool animated)
    {
        accumulatedChestTooltip?.Node.SetActive(false);
        accumulatedChestTooltip?.Node.SiblingIndex = 0;
        tournamentChestViews.ForEach(chest => chest.Show());
        Resize(expandedSize, animated, null);
    }

    protected override void OnWake()
    {
        accumulatedChestTooltip?.Node.SetActive(false);
        expandedSize = chestParent.SizeDelta;
    }

    private void Resize(Vector2 size, bool animated, Action? onDone)
    {
        // Stops a running resize first, so that an Expand soon after a Collapse does not compete
        // with it for the width.
        chestParent.KillTweens();
        if (animated)
        {
            chestParent.TweenSizeDelta(size, collapseAnimationDuration).WithEase(Ease.OutExpo).OnComplete(onDone);
            return;
        }

        chestParent.SizeDelta = size;
        onDone?.Invoke();
    }
}
