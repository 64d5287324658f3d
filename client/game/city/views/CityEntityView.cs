using Tessary.Client.Engine.Device;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Flat;

namespace Tessary.Client.Game.City.Views;

/// <summary>Shows an entity of the city. The view's node is at the top corner of the entity's footprint.</summary>
public sealed class CityEntityView : Component, IDrawnEntityView
{
    private const int HighestDrawOrder = short.MaxValue;

    private Playback? playback;
    private BuildingEffect? effect;
    private SortingGroup? sortingGroup;
    private int animating;
    private (bool IsInConstruction, string ConfigId, int EvolveStage) madeFor;

    public event Action<CityEntityView>? StartedEvent;

    /// <summary>The entity's sprites, in the order in which they are drawn. The first is the main sprite.</summary>
    public IReadOnlyList<SpriteRenderer> Sprites { get; set; } = [];

    /// <summary>
    /// The position of the bubble that floats over the building: the bubble's upper left corner, relative to this view's node.
    /// </summary>
    public Vector2 BubbleOffset { get; set; } = new(-0.273f, 1.15f);

    /// <summary>The position of the bubble while the flat view is shown, relative to the middle of the footprint.</summary>
    public Vector2 FlatViewBubbleOffset { get; set; } = new(0, 0.5f);

    public ICityEntity CityEntity
    {
        get;
        set
        {
            field = value;
            madeFor = LookOf(value);
            Width = value.Width;
            Length = value.Length;
        }
    } = null!;

    /// <summary>Null for streets.</summary>
    public CityEntityBubble? Bubble { get; set; }

    /// <inheritdoc cref="ICityEntityTemplateResolver.GetVariant"/>
    public double Variant { get; set; }

    public FlatView? FlatView { get; private set; }

    /// <summary>
    /// Set when the player collects something from the building, so that another tap does not collect it twice.
    /// </summary>
    public bool IsLocked { get; set; }

    /// <summary>The footprint's width in cells.</summary>
    public int Width { get; private set; } = 1;

    /// <summary>The footprint's length in cells.</summary>
    public int Length { get; private set; } = 1;

    /// <summary>The middle of the footprint in the world.</summary>
    public Vector2 Center => Node.Position + SceneProjectionHelper.GetWorldPosition(Width / 2f, Length / 2f);

    public bool IsSelected => effect is { ShouldPlaySelectionEffect: true };

    public bool IsFloating => effect is { IsFloating: true };

    public Vector2 SpriteSize => Sprites is [{ Sprite: { } first }, ..] ? first.Bounds.Size : Vector2.Zero;

    private SortedComponent? Sorted => sortingGroup ?? (SortedComponent?)Sprites.ElementAtOrDefault(0);

    /// <summary>Whether the entity has changed so much that it needs a new view with another picture.</summary>
    public bool NeedsRedraw(ICityEntity newEntity) => LookOf(newEntity) != madeFor;

    public void SetWorldPosition(Vector2 position)
    {
        Node.Position = position;

        // Among objects with the same sorting order, such as bubbles, the lower one on the screen is drawn on top.
        Node.LocalDepth = position.Y;
    }

    public void SetAlpha(float alpha)
    {
        effect?.Alpha = alpha;
        FlatView?.SetAlpha(alpha < 1 ? Math.Max(alpha, 0.7f) : 1);
    }

    public float GetAlpha() => effect?.Alpha ?? 1;

    /// <summary>
    /// Lifts the building. Streets stay on the ground, because a lifted street would seem to lie on another cell.
    /// </summary>
    public void StartFloating() => effect?.IsFloating = !CityEntity.IsStreet();

    public void StopFloating() => effect?.IsFloating = false;

    /// <summary>
    /// Starts the animation. If several callers have started it, it runs until each has called <see cref="StopAnimation"/>.
    /// </summary>
    public void StartAnimation()
    {
        if (animating++ == 0)
            playback?.StartPlayback();
    }

    public void StopAnimation()
    {
        if (--animating == 0)
            playback?.StopPlayback();
    }

    public void StartWobbling() => effect?.ShouldTriggerTouchMe = true;

    public void ShowDesaturate(bool show) => effect?.IsDesaturatedFully = show;

    public void StartHightlighting() => Node.Get<EntityHighlight>()?.Highlight(Sprites);

    public void StopHighlighting() => Node.Get<EntityHighlight>()?.Stop();

    public void Select(bool show)
    {
        effect?.ShouldPlaySelectionEffect = show;
        Node.Get<SelectionEffect>()?.Activated = show;
    }

    /// <summary>
    /// Shows either the flat view or the picture of the building. Always shows the picture if there is no flat view.
    /// </summary>
    public void ShowFlat(bool displayFlat)
    {
        displayFlat &= FlatView is not null;
        FlatView?.SetVisible(displayFlat);
        if (displayFlat)
            Bubble?.SetWorldPosition(Center + FlatViewBubbleOffset);
        else
            Bubble?.ReturnToOriginalOffset();
        foreach (var sprite in Sprites)
            sprite.Node.SetActive(!displayFlat);
    }

    /// <summary>Sets up the flat view, which stays hidden until <see cref="ShowFlat"/> is called.</summary>
    public void SetupFlatView(FlatView flatView, FlatViewDisplayOption option, FlatViewDisplayOption disconnectedOption)
    {
        FlatView = flatView;
        flatView.Setup(CityEntity, Node, option, disconnectedOption);
        flatView.UpdateSortingOrder(GetSortingOrder());
        flatView.SetVisible(false);
    }

    public void SetFlatViewIsDisconnected() => FlatView?.DisplayAsDisconnected();

    public void UpdateFlatViewColor() => FlatView?.RefreshColor();

    public int GetSortingOrder() => Sorted?.SortingOrder ?? 0;

    public void SetDrawOrder(int order)
    {
        Sorted?.SortingOrder = order;
        FlatView?.UpdateSortingOrder(order);
    }

    public void SetHighestDrawOrder() => SetDrawOrder(HighestDrawOrder);

    protected override void OnWake()
    {
        playback = Node.Get<Playback>();
        effect = Node.Get<BuildingEffect>();
        if (Sprites.Count < 2)
            return;
        sortingGroup = Sprites[0].Node.Parent?.GetOrAdd<SortingGroup>();
        for (var i = 0; i < Sprites.Count; i++)
            Sprites[i].SortingOrder = i;
    }

    protected override void OnStart() => StartedEvent?.Invoke(this);

    private static (bool, string, int) LookOf(ICityEntity entity) =>
        (entity.IsInConstructionOrUpgrading(), entity.ConfigId, entity.CityEntityConfig.EvolveStage);
}
