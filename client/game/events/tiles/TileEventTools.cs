/*
 * Fills the toolbar with tools, keeps their counts current and explains them in tooltips. On
 * start, the toolbar pairs each id with a slot and remembers the slot by resource type. Each
 * resource update then writes the new counts through that map. A slot hands its tool to the drag
 * handler and gets its tooltip from TileEventHelpTooltips, which other views can use too.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The toolbar, with one slot for each kind of tool.</summary>
public sealed class TileEventToolSelectionMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TileEventToolMediator[] toolMediators = [];
    /// <summary>
    /// Paired with toolMediators by index, so both arrays need the same length and order.
    /// </summary>
    [Wired] private readonly string[] toolIds = [];

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ITileEventToolConfigDataProvider tools = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    private readonly Dictionary<ResourceType, TileEventToolMediator> toolMediatorsByResourceType = [];

    protected override void OnStart()
    {
        // Stops before any slot is set up, because Zip would silently drop the surplus. The map
        // stays empty, and later count updates do nothing.
        if (toolIds.Length != toolMediators.Length)
        {
            ErrorTracking.RecordException(
                "ResourceTypeMediatorCountMismatch",
                $"Tool ID {toolIds.Length} and Mediator {toolMediators.Length} counts do not match.");
            return;
        }

        if (!currencyEvent.IsEventActive())
            return;
        foreach (var (id, mediator) in toolIds.Zip(toolMediators))
        {
            // An id without a known resource type leaves its slot as the scene defines it.
            if (ResourceType.GetExistingResourceType(id) is not { } type)
                continue;
            toolMediatorsByResourceType[type] = mediator;
            mediator.Setup(tools.GetToolForId(id), sprites.GetSpriteForResource(type));
        }

        // Shows the first counts without waiting for a resource update.
        UpdateCounts();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal updated) => Subscribe(updated, _ => UpdateCounts());

    private void UpdateCounts()
    {
        foreach (var (type, mediator) in toolMediatorsByResourceType)
            mediator.UpdateToolCount(resources.GetResourceByType(type));
    }
}

/// <summary>A slot of the toolbar. It shows a tool and how many of these tools the player has.</summary>
public sealed class TileEventToolMediator : Component
{
    [Wired] private readonly Image toolImage = null!;
    [Wired] private readonly TileEventToolDragHandler? dragHandler;
    [Wired] private readonly Text toolCount = null!;
    [Wired] private readonly BaseTooltipWithParam? tooltip;

    [Inject] private readonly TileEventHelpTooltips help = null!;

    public void Setup(ITileEventTool? tool, Sprite? sprite)
    {
        // Without a tool, the picture is still shown, but the drag handler has nothing to drag and
        // ignores the player.
        if (tool is not null)
            dragHandler?.SetupTool(tool, sprite);
        toolImage.Sprite = sprite;
        // Keeps the tooltip as it is if the id has no resource type or no help text is available.
        if (ResourceType.GetResourceTypeForString(tool?.Id) is { } type && help.Explain(type) is { } parameter)
            tooltip?.SetParam(parameter);
    }

    public void UpdateToolCount(int count)
    {
        toolCount.Text = count.ToString();
        // With a count of 0, OnBeginDrag refuses to start a drag. A drag that is already running
        // goes on.
        dragHandler?.Enabled = count > 0;
    }
}

/// <summary>Creates the tooltips that explain the event's resources, such as tools.</summary>
public sealed class TileEventHelpTooltips(IAllAssetsProvider assets, ICurrencyEventDataProvider currencyEvent)
{
    /// <summary>Returns null if no event is running or the event has no text for the resource.</summary>
    public DescriptionImageTooltipParameter? Explain(ResourceType type)
    {
        if (currencyEvent.GetActiveEvent() is not { SubType: var subType }
            || currencyEvent.GetActiveEventConfig()?.GetEventCurrency(type) is not { } currency)
        {
            return null;
        }

        // For the single tool in the theme "tile_amuni", this gives
        // "tile_amuni_tab2_instruction1". A resource without a help page gets null, and its
        // tooltip has text but no picture.
        var image = TileEventToolConstants.GetToolTipImageName(subType, type);
        return new DescriptionImageTooltipParameter(
            Translation.Of(currency.Name), Translation.Of(currency.Description),
            image is null ? null : assets.GetUISprite(image, "help_screens", subType));
    }
}
