using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Tooltips;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// Shows the time until other recipes are offered. With a ticket or diamonds, the player can exchange the recipes immediately.
/// </summary>
public sealed class RecipeRefresh : SceneObjectWithSignalSubscriber
{
    private const int RefreshLockSeconds = 10;
    private const string TicketPrice = "1";

    private readonly CountDownTimer timer = new();

    [Wired] private readonly RecipeRow recipes = null!;
    [Wired] private readonly Text refreshCountdown = null!;
    [Wired] private readonly ButtonComponent refreshButton = null!;
    [Wired] private readonly ResourceTooltipWithDescription refreshTicketTooltip = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly GetCraftingDataCommand getData = null!;
    [Inject] private readonly InstantRefreshSlotsCommand refreshSlots = null!;

    protected override void OnStart() => UpdateView();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        timer.Stop();
    }

    [Inject]
    private void Initialize(CraftDataUpdatedSignal dataUpdated, ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(dataUpdated, UpdateView);
        Subscribe(resourcesUpdated, _ => UpdateButton());
    }

    private void UpdateView()
    {
        if (!crafting.HasCraftingData)
            return;
        UpdateButton();
        timer.Start(crafting.RecipeRefreshCountdown, OnCountdown, () =>
        {
            recipes.AwaitOthers();
            getData.Execute();
        });
    }

    private void OnCountdown(double seconds)
    {
        refreshCountdown.Text = TimeFormatting.GetRunningTimeDisplay(seconds);
        refreshButton.SetButtonActive(seconds >= RefreshLockSeconds);
    }

    private void UpdateButton()
    {
        var ticket = resources.GetCurrentResource(ResourceType.CRAFTING_SLOTS_REFRESH);
        var hasTicket = ticket.Value > 0;
        refreshButton.SetIcon(sprites.GetSpriteForResource(hasTicket ? ticket.Type : ResourceType.PREMIUM));
        refreshButton.SetStyle(hasTicket ? ButtonStyleType.Green : ButtonStyleType.Blue);
        refreshButton.SetText(hasTicket ? TicketPrice : crafting.RecipeRefreshCosts.AsFormattedPremiumAmount());
        refreshButton.OverwriteOnClickListener(
            hasTicket ? RefreshNow : () => premium.Spend(crafting.RecipeRefreshCosts, RefreshNow));

        var configuration = resources.GetResourceConfiguration(ticket.Type);
        refreshTicketTooltip.Node.SetActive(configuration is not null);
        if (configuration is not null)
            refreshTicketTooltip.SetParam(new ResourceTooltipWithDescription.Parameter(ticket, configuration.Description ?? ""));
        else
            ErrorTracking.RecordException(
                "CraftingUpdateRefreshTooltipFailed", $"resourceConfig for resource {ticket} was null");
    }

    private void RefreshNow()
    {
        recipes.AwaitOthers();
        refreshSlots.Execute();
    }
}
