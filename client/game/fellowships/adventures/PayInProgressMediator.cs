/*
 * Each row serves one chest: Setup stores its id, and UpdateView redraws the row then and whenever
 * pay-in progress or the player's resources change. The progress alone decides the view state,
 * which selects the visible nodes. ShowCost then fills in the resource, the owned amount and the
 * bar, provided that the chest is available and its cost is known.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows how full a waypoint's chest is, and how much the player has of the resource that the chest takes.</summary>
public sealed class PayInProgressMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Node particles = null!, bubble = null!, checkmark = null!, lockIcon = null!;
    [Wired] private readonly Text bubbleText = null!, resourceName = null!;
    [Wired] private readonly Image resourceIcon = null!;
    [Wired] private readonly ButtonComponent spendButton = null!;

    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private string? chestId;

    public enum ViewState
    {
        /// <summary>The fellowship has not reached the chest's waypoint on the map yet.</summary>
        LOCKED,
        PROGRESS,
        DONE,
    }

    public void Setup(string chest)
    {
        chestId = chest;
        UpdateView();
    }

    /// <summary>
    /// Only deactivates the button; the view state and the other nodes stay as they are.
    /// </summary>
    public void Lock() => spendButton.DeactivateButton();

    /// <summary>
    /// The id is read at click time, so the popup opens for the chest of the latest Setup. Setup
    /// has to run before the first click.
    /// </summary>
    protected override void OnStart() =>
        spendButton.OverwriteOnClickListener(() => openDialog.Execute(DialogConstants.ChestPayInPopup, chestId!));

    [Inject]
    private void Listen(ChestPayInProgressUpdatedSignal progressUpdated, ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(progressUpdated, UpdateView);
        Subscribe(resourcesUpdated, _ => UpdateView());
    }

    private void UpdateView()
    {
        // Signals can arrive before Setup has given the row a chest.
        if (chestId is null)
            return;
        var progress = chests.GetChestPayInProgress(chestId);
        // No progress means LOCKED, 30 of 100 means PROGRESS, and 100 of 100 or more means DONE.
        var state = progress is null ? ViewState.LOCKED : progress.CurrentValue < progress.MaxValue
            ? ViewState.PROGRESS : ViewState.DONE;
        bubble.SetActive(state == ViewState.PROGRESS);
        spendButton.Node.SetActive(state == ViewState.PROGRESS);
        checkmark.SetActive(state == ViewState.DONE);
        particles.SetActive(state == ViewState.DONE);
        lockIcon.SetActive(state == ViewState.LOCKED);
        // If the chest is unavailable or its cost is unknown, the icon, texts and bar keep their
        // previous content. Missing progress counts as 0 paid.
        if (chests.IsChestAvailable(chestId) && chests.GetChestCost(chestId) is { } config)
            ShowCost(config, progress?.CurrentValue ?? 0);
    }

    private void ShowCost(ChestCostConfig config, int current)
    {
        // The row has a single icon, name and bar, so any number of costs other than one is
        // reported and leaves them unchanged.
        if (config.Costs.Count() != 1)
        {
            ErrorTracking.RecordException(
                "CannotHandleAmountOfCosts",
                $"PayIn Progress component can only display 1 cost but {config.Costs.Count()} were provided");
            return;
        }

        var cost = config.Costs.First();
        var owned = resources.GetResourceByType(cost.Type);
        resourceIcon.Sprite = sprites.GetSpriteForResource(cost.Type);
        resourceName.Text = resources.GetResourceNameForResourceType(cost.Type);
        bubbleText.Text = owned.AsFormattedAmount();
        // Owning nothing turns the amount to the negative colour. Without font colours in the
        // settings, the text keeps the colour it has.
        if (settings.GetFontColors() is { } colors)
            bubbleText.Color = owned < 1 ? colors.Negative : colors.Dark;
        // The bar's maximum comes from the cost, but the view state compares with
        // progress.MaxValue. The two have to match for the bar to be full exactly when the state
        // becomes DONE.
        progressBar.MaxValue = cost.Value;
        progressBar.Value = current;
    }
}
