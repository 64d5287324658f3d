/*
 * Builds the preview of an event's main reward from the active event config. SetupUI settles the
 * reward type, which picks the texts and the visible sections, and then tries to draw a set
 * overview. Only if no overview could be drawn, and the config names an evolution item, does it
 * list the evolving buildings for that item instead. Both ways pass their buttons through Explain,
 * which connects a button to the stage overview or to a tooltip. A set overview is fitted into its
 * container last, once its buttons exist.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Events.Teaser;

/// <summary>One evolving building in the teaser, with a button for more information.</summary>
public sealed class GrandPrizeTeaserEvoBuildingView : Component
{
    [Wired]
    public EvolvingBuildingAnimatedStageViewMediator EvolvingBuildingAnimatedStageViewMediator { get; private set; } = null!;

    [Wired]
    public Button InfoButton { get; private set; } = null!;
}

/// <summary>Shows the buildings of an event's main reward, before the player has won them.</summary>
public sealed class MainEventGrandPrizeTeaserMediator : AbstractContent
{
    [Wired] private readonly Text titleText = null!, infoText = null!;
    [Wired] private readonly Node evolutionItem = null!;
    [Wired] private readonly Image evolutionItemImage = null!;
    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly Node? buttonContainer, setComponent, evolvingComponent;
    [Wired] private readonly Node evolvingBuildingContainer = null!;
    [Wired]
    private readonly Template evolvingBuildingTemplate = null!, setInfoButtonTemplate = null!,
        evolvingInfoButtonTemplate = null!;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IGrandPrizeTeaserConfigFactory texts = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider buildings = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IItemConfigDataProvider items = null!;
    [Inject] private readonly IItemSpriteResolver itemSprites = null!;
    [Inject] private readonly ISetOverviewsDataProvider overviews = null!;
    [Inject] private readonly IEvolvingBuildingsDataProvider evolving = null!;
    [Inject] private readonly OpenEvolvingBuildingStageOverviewForConfig openStages = null!;

    protected override void SetupUI()
    {
        // Clearing first means that a repeated setup would not leave several Close handlers on the
        // button.
        closeButton.RemoveAllListeners();
        closeButton.Clicked += Close;
        if (currencyEvent.GetActiveEventConfig() is not { } config)
        {
            ErrorTracking.RecordException("EventConfigMissing", "Active event config could not be loaded.");
            Close();
            return;
        }

        var hasItem = !string.IsNullOrEmpty(config.EvolutionItemId);
        // A set that also has an evolution item is treated as SetEvo, so it gets the texts of that
        // type and shows the item below. Other types pass through unchanged, with or without an
        // item.
        var type = config.MainRewardType == CurrencyEventMainRewardType.Set && hasItem
            ? CurrencyEventMainRewardType.SetEvo : config.MainRewardType;
        var text = texts.Create(type, config);
        titleText.Text = text?.GetTitleText() ?? "";
        infoText.Text = text?.GetInfoText() ?? "";
        // These two sections exclude each other: Evolution shows the first, and Set, SetEvo and
        // other types show the second. Either node may be absent from the scene.
        evolvingComponent?.SetActive(type == CurrencyEventMainRewardType.Evolution);
        setComponent?.SetActive(type != CurrencyEventMainRewardType.Evolution);
        // The order matters, because SetupSetOverview draws as a side effect and its result
        // decides whether the fallback runs.
        if (!SetupSetOverview() && hasItem)
            SetupEvolvingBuildings(config.EvolutionItemId!);
        evolutionItem.SetActive(type != CurrencyEventMainRewardType.Set);
        if (hasItem && items.GetItemConfig(config.EvolutionItemId!) is { } item)
            evolutionItemImage.Sprite = itemSprites.GetBigSpriteForItemConfig(item);
    }

    /// <summary>
    /// Returns true only if at least one button was placed in the overview. Without a container, or
    /// with a missing or empty overview, it returns false before changing anything, so the caller
    /// can use the fallback.
    /// </summary>
    private bool SetupSetOverview()
    {
        if (buttonContainer is null || overviews.GetSetOverview(buttonContainer.Size) is not { Count: > 0 } overview)
            return false;
        buttonContainer.RemoveAllChildren();
        foreach (var (baseName, position, isEvolving) in overview)
        {
            // The isEvolving flag only picks the template. What a click does is decided in Explain
            // by looking up the building.
            var button = Container.Instantiate<Button>(
                isEvolving ? evolvingInfoButtonTemplate : setInfoButtonTemplate, buttonContainer);
            button.Node.AnchoredPosition = position;
            Explain(button, baseName);
        }

        // Must come after the loop, because it measures the pictures under the buttons that the
        // loop created.
        FitIntoFrame(buttonContainer);
        return true;
    }

    // Shrinks the pictures of a building set if they are too large for their container, and centres them.
    private static void FitIntoFrame(Node picture)
    {
        // Scale and offset of an earlier fit are undone first, because the frame and the picture
        // areas are both measured below at natural size.
        picture.LocalScale = Vector2.One;
        picture.AnchoredPosition = Vector2.Zero;
        var frame = picture.WorldRect;
        var areas = picture.GetAllInChildren<GrandPrizeTeaserSetBuildingPicture>().Select(each => each.Area).ToList();
        // Aggregate without a start value throws on an empty list, so a container without pictures
        // has to leave here.
        if (areas.Count == 0)
            return;
        // The smallest rectangle around all pictures, taken per axis: minimum corners (0, 0) and
        // (-50, 20) give (-50, 0).
        var taken = Rect.FromMinMax(
            areas.Select(area => area.Min).Aggregate(Vector2.Min), areas.Select(area => area.Max).Aggregate(Vector2.Max));
        // The tighter axis decides, and 1 is the upper limit, so small sets are not enlarged. A
        // frame of 400 by 300 and pictures of 800 by 400 give 0.5 and 0.75, so the scale is 0.5.
        var scale = Math.Min(1, Math.Min(frame.Width / taken.Width, frame.Height / taken.Height));
        picture.LocalScale = new Vector2(scale);
        // The distance between the centres was measured at full size, so it is scaled too.
        // Pictures centred 100 to the right, at scale 0.5, are moved 50 to the left.
        picture.Position += (frame.Center - taken.Center) * scale;
    }

    private void SetupEvolvingBuildings(string item)
    {
        var names = evolving.GetCityEntityConfigIDsForEvoItem(item);
        if (names.Count == 0)
        {
            ErrorTracking.Log($"No cityEntityConfigIDsForEvoItem found for {item}");
            return;
        }

        // Cleared only once there are names to show, so an item without buildings leaves the
        // container as it was.
        evolvingBuildingContainer.RemoveAllChildren();
        foreach (var name in names)
        {
            var view = Container.Instantiate<GrandPrizeTeaserEvoBuildingView>(
                evolvingBuildingTemplate, evolvingBuildingContainer);
            Explain(view.InfoButton, name);
            view.EvolvingBuildingAnimatedStageViewMediator.SetEvolutionBuilding(name);
        }
    }

    /// <summary>
    /// Connects a button to one building. The old listeners go before the lookup, so a button whose
    /// building is unknown gets no new action. An evolving building opens its stage overview on a
    /// click. For another building, the tooltip, if the button has one, receives the config that
    /// matches the player's technology section.
    /// </summary>
    private void Explain(Button button, string baseName)
    {
        button.RemoveAllListeners();
        if (buildings.GetCityEntityConfigForEntityBaseName(baseName) is not { } building)
            return;
        button.Node.Get<GrandPrizeTeaserSetBuildingPicture>()?.Show(building);
        if (buildings.GetEvolvingBuildingConfigByBaseName(baseName) is { } evolvingBuilding)
            button.Clicked += () => openStages.Execute(evolvingBuilding);
        else if (button.Node.Get<CityEntityItemTooltip>() is { } tooltip
            && buildings.GetCityEntityByLevel(building, ownPlayer.TechnologySectionIndex) is { } atLevel)
            tooltip.SetParam(atLevel);
    }
}
