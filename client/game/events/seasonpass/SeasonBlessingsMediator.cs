/*
 * Switches the blessings panel between two views, depending on whether the player's level has
 * reached the last regular one. SeasonBlessingsMediator decides this at the start and again on
 * each resource update, because the level is calculated from the season experience, which is
 * itself a resource. It passes opposite flags to the two Setup methods, and the active view then
 * also refreshes its blessing counter and its chests. The general texts are filled in once, in
 * each view's OnStart.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>
/// Shows the player's blessings. Before the player has reached the last regular level, explains how to unlock blessings.
/// </summary>
public sealed class SeasonBlessingsMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SeasonBlessingsInactiveMediator inactive = null!;
    [Wired] private readonly SeasonBlessingsActiveMediator active = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly ResourcesUpdateSignal resourcesUpdated = null!;

    protected override void OnStart()
    {
        Subscribe(resourcesUpdated, _ => UpdateUI());
        UpdateUI();
    }

    private void UpdateUI()
    {
        // Without an active season both views stay as they are. HasReachedSeasonBlessings would
        // return false here, and the hint on how to unlock blessings would appear for a season
        // that does not exist.
        if (!seasonPass.IsSeasonActive())
            return;
        var isReached = seasonPass.HasReachedSeasonBlessings();
        active.Setup(isReached);
        inactive.Setup(!isReached);
    }
}

public sealed class SeasonBlessingsInactiveMediator : Component
{
    [Wired] private readonly Text generalInfo = null!, inactiveInfo = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    public void Setup(bool visible) => Node.SetActive(visible);

    protected override void OnStart()
    {
        generalInfo.Text = seasonPass.LocalizedBlessingGeneralInfo();
        inactiveInfo.Text = seasonPass.LocalizedBlessingsInactiveInfo();
    }
}

public sealed class SeasonBlessingsActiveMediator : Component
{
    [Wired] private readonly Text generalInfo = null!;
    [Wired] private readonly SeasonBlessingsResourceSpellView counter = null!;
    [Wired] private readonly SeasonBlessingsChestsMediator chests = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    public void Setup(bool visible)
    {
        Node.SetActive(visible);
        // A hidden view is not refreshed, so the counter and the chests are brought up to date by
        // the next call with true.
        if (!visible)
            return;
        counter.UpdateResources(resources.GetResourceByType(ResourceType.SEASON_BLESSING));
        chests.Setup();
    }

    protected override void OnStart() => generalInfo.Text = seasonPass.LocalizedBlessingGeneralInfo();
}

public sealed class SeasonBlessingsResourceSpellView : Component
{
    [Wired] private readonly Node spell = null!;
    [Wired] private readonly Text amountText = null!;

    public void UpdateResources(int amount)
    {
        // With an amount of 0 only the picture disappears; the text is still updated.
        spell.SetActive(amount > 0);
        amountText.Text = amount.AsTimesFormattedAmount();
    }
}
