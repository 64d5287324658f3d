/*
 * Sizes a clipping container so that it ends just after the last button that should be visible.
 * Opening and closing set a flag and animate to the new width, while UpdateMembers sets the width
 * at once. Both paths first refresh the expand button and its badge, which marks news on buttons
 * that are cut off. Updates read the game state, so injection must come before the first of them.
 */
using Tessary.Client.Game.City;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>
/// A row of buttons that shows only its first buttons until the player expands it. On the world map, it shows all buttons.
/// </summary>
public sealed class ExpandableButtonContainer : SceneObjectWithSignalSubscriber
{
    private const float END_OFFSET = 12;

    [Wired] private readonly int visibleItems = 2;
    [Wired] private readonly float animationDuration = 0.5f;
    [Wired] private readonly Button expandButton = null!;
    [Wired] private readonly Image expandButtonImage = null!;

    /// <summary>Holds the buttons, and cuts off all buttons that are outside its own area.</summary>
    [Wired] private readonly Node buttonContainer = null!;
    [Wired] private readonly IndicatorInfoBubbleView indicatorView = null!;

    private IGameStateModelDataProvider gameState = null!;
    private BottomLeftMenuExpandedSignal.Trigger leftMenuExpandedTrigger = null!;
    private CityDeselectEntityCommand deselectEntityCommand = null!;
    private Tween? runningTween;
    private bool isOpened;

    /// <summary>
    /// Buttons that are switched off take no place in the row and do not count towards
    /// visibleItems.
    /// </summary>
    private IEnumerable<Node> ActiveItems => buttonContainer.Children.Where(child => child.ActiveSelf);

    private bool IsOnWorldMap => gameState.CurrentGameStateId == GameStateId.WorldMap;

    public void Open()
    {
        isOpened = true;
        UpdateMembersAnimated();
        // Makes BottomLeftHUDMediator apply the current button group again.
        leftMenuExpandedTrigger.Fire();
        deselectEntityCommand.Execute();
    }

    public void Close()
    {
        isOpened = false;
        UpdateMembersAnimated();
    }

    public void OnExpandButtonClicked()
    {
        if (isOpened)
            Close();
        else
            Open();
    }

    /// <summary>Must be called after buttons have been shown or hidden.</summary>
    public void UpdateMembers()
    {
        UpdateExpandButton();
        UpdateWidth();
    }

    /// <inheritdoc cref="UpdateMembers"/>
    public void UpdateMembersAnimated()
    {
        UpdateExpandButton();
        // Stops the earlier animation, so that two do not pull the width towards different
        // targets.
        runningTween?.Kill();
        runningTween = buttonContainer.TweenSizeDelta(buttonContainer.SizeDelta with { X = EndPosition() }, animationDuration);
    }

    public void UpdateWidth()
    {
        // A tween still running would overwrite the width set here.
        runningTween?.Kill();
        buttonContainer.SetSize(Axis.Horizontal, EndPosition());
    }

    protected override void OnStart()
    {
        expandButton.Clicked += OnExpandButtonClicked;
        UpdateMembers();
    }

    [Inject]
    private void Initialize(
        IGameStateModelDataProvider gameStateModel,
        IndicatorsModelUpdatedSignal indicatorsUpdated,
        CityEntitySelectedSignal entitySelected,
        BottomLeftMenuExpandedSignal.Trigger menuExpanded,
        CityDeselectEntityCommand deselectEntity)
    {
        gameState = gameStateModel;
        leftMenuExpandedTrigger = menuExpanded;
        deselectEntityCommand = deselectEntity;
        Subscribe(indicatorsUpdated, UpdateIndicator);
        Subscribe(entitySelected, entity =>
        {
            // Null means that nothing is selected. It is ignored, so a deselection, such as the
            // one Open asks for, does not close the row.
            if (entity is not null)
                Close();
        });
    }

    private float EndPosition()
    {
        // Positions can be out of date after buttons were shown or hidden, so the layout is
        // rebuilt before they are read.
        Layout.RebuildNow(buttonContainer);
        var last = ActiveItems.Take(isOpened || IsOnWorldMap ? int.MaxValue : visibleItems).LastOrDefault();
        // Subtracting XMin turns a position relative to the pivot into a distance from the left
        // edge. With the last item at 100, its XMax 40 and the container's XMin 0, the width is
        // 100 + 40 - 0 + 12 = 152. An empty row gets 0.
        return last is null ? 0 : last.LocalPosition.X + last.Rect.XMax - buttonContainer.Rect.XMin + END_OFFSET;
    }

    private void UpdateExpandButton()
    {
        // With visibleItems at 2, the button appears from the third active item on. The world map
        // shows the full row, so it needs none.
        expandButton.Node.SetActive(ActiveItems.Count() > visibleItems && !IsOnWorldMap);
        // A scale of -1 mirrors the image while the row is open.
        expandButtonImage.Node.LocalScale = new Vector2(isOpened ? -1 : 1, 1);
        UpdateIndicator();
    }

    private void UpdateIndicator()
    {
        // Looks only at items past the visible ones, since the others show their own badges. Items
        // without a NavigationButton are passed over.
        var hidesNews = !isOpened
            && ActiveItems.Skip(visibleItems).Any(item => item.Get<NavigationButton>()?.HasIndicator() == true);
        indicatorView.SetValue(hidesNews ? "!" : null);
    }
}
