using SkiaSharp;

namespace Tessary.Client.Engine.Ui.Masks;

/// <summary>
/// Darkens the screen around one element, and blocks clicks on everything else. Each of the two can be used without the other.
/// </summary>
public interface IScreenMask
{
    Sprite CircleTexture { get; }

    Sprite RoundedRectangleTexture { get; }

    /// <summary>
    /// Darkens the screen except for a hole that follows the graphic. The hole has the shape of the texture. If that is null, the
    /// hole has the shape of the graphic's sprite, or is a rectangle if there is no sprite.
    /// </summary>
    void ShowMask(Graphic? graphicToMask, Sprite? maskTexture, float delayToShow = 0);

    /// <summary>Darkens the screen except for a hole that follows a rectangle, in screen pixels from the bottom left.</summary>
    void ShowMask(Func<Rect> screenRectGetter, Sprite? maskTexture, float delayToShow = 0);

    /// <summary>Blocks all clicks. Only a canvas that is created later and lies above the mask can still be clicked.</summary>
    void BlockAllInput();

    /// <summary>Blocks clicks on all UI that exists now, except for the graphic. The map can still be clicked.</summary>
    void RestrictInput(Graphic graphic);

    /// <summary>
    /// Blocks clicks on all UI that exists now, except for a rectangle on the canvas. If the canvas is null, the whole UI is
    /// blocked.
    /// </summary>
    void RestrictInput(Func<Rect> screenRectGetter, Canvas? canvasToMask);

    void ClearInputRestrictions();

    void ToggleFullScreenRaycastTarget(bool enabled);

    /// <summary>Ends the darkening, or cancels it if its delay has not passed yet. Restrictions on clicks stay.</summary>
    void HideMask();

    /// <summary>Hides the mask and ends all restrictions on clicks.</summary>
    void Disable();

    /// <summary>Applies the last <c>RestrictInput</c> also to canvases that were created since then.</summary>
    void UpdateInputRestriction();
}

public sealed class CutoutScreenMaskView : SceneObjectWithSignalSubscriber, IScreenMask
{
    private const int ShapeSize = 256, ShapeBlur = 3;

    private static readonly Predicate<Vector2> Nowhere = static _ => false;

    private readonly List<GraphicRaycaster> blocked = [];
    private readonly MaskedGraphicRaycaster maskedRaycaster = new();

    [Wired] private readonly Canvas screenMaskCanvas = null!;
    [Wired] private readonly CutoutMask maskImage = null!;

    private Sprite? circle, roundedRectangle;
    private Func<Rect>? screenRectGetter;
    private Routine? delayRoutine;
    private Canvas? restrictedCanvas;
    private bool isRestricting;
    private double animationStartTime;
    private int ownSortingOrder;

    public float AnimationDuration { get; set; }

    /// <summary>
    /// The highest sorting order that the mask may get. The tutorial's guide has a higher one, so that the mask does not darken
    /// the guide.
    /// </summary>
    public int HighestSortingOrder { get; set; } = int.MaxValue;

    /// <summary>The size of the hole during the animation, as a multiple of the target's size.</summary>
    public Curve ScaleAnimationCurve { get; set; } = Curve.Linear;

    public Curve OpacityAnimationCurve { get; set; } = Curve.Linear;

    public Sprite CircleTexture => circle ??= PaintShape(ShapeSize / 2);

    public Sprite RoundedRectangleTexture => roundedRectangle ??= PaintShape(ShapeSize / 8);

    private float Opacity
    {
        set => maskImage.Color = maskImage.Color.WithAlpha(value);
    }

    public void ShowMask(Graphic? graphicToMask, Sprite? maskTexture, float delayToShow = 0)
    {
        if (graphicToMask.OrNull() is { } graphic)
            ShowMask(Follow(graphic), maskTexture ?? (graphic as Image)?.Sprite, delayToShow);
        else
            Log.Warning("Given graphic is null");
    }

    public void ShowMask(Func<Rect> screenRectGetter, Sprite? maskTexture, float delayToShow = 0)
    {
        delayRoutine?.Stop();
        delayRoutine = StartRoutine(Show(screenRectGetter, maskTexture, delayToShow));
    }

    public void HideMask()
    {
        delayRoutine?.Stop();
        delayRoutine = null;
        screenRectGetter = null;
        Opacity = 0;
    }

    public void Disable()
    {
        HideMask();
        ClearInputRestrictions();
        screenMaskCanvas.Enabled = false;
    }

    public void BlockAllInput()
    {
        BlockRaycasters();
        ToggleFullScreenRaycastTarget(true);
    }

    public void RestrictInput(Graphic graphic) => RestrictInput(Follow(graphic), graphic.Canvas);

    public void RestrictInput(Func<Rect> screenRectGetter, Canvas? canvasToMask)
    {
        isRestricting = true;
        restrictedCanvas = canvasToMask;
        maskedRaycaster.ClickableRectGetter = screenRectGetter;

        // Moves the mask in front of the canvas, so that `ShowMask` can darken the canvas too.
        screenMaskCanvas.SortingOrder = Math.Clamp(
            (canvasToMask.OrNull()?.SortingOrder ?? 0) + 1, ownSortingOrder, HighestSortingOrder);
        ToggleFullScreenRaycastTarget(false);
        UpdateInputRestriction();
    }

    public void UpdateInputRestriction()
    {
        if (!isRestricting)
            return;
        BlockRaycasters();
        if (restrictedCanvas.OrNull()?.Node.Get<GraphicRaycaster>() is not { } raycaster)
            return;
        raycaster.Filter = maskedRaycaster.ClickedInArea;
        blocked.Add(raycaster);
    }

    public void ClearInputRestrictions()
    {
        isRestricting = false;
        restrictedCanvas = null;
        maskedRaycaster.ClickableRectGetter = null;
        ToggleFullScreenRaycastTarget(false);
        FreeRaycasters();
    }

    public void ToggleFullScreenRaycastTarget(bool enabled)
    {
        maskImage.RaycastTarget = enabled;
        screenMaskCanvas.Enabled |= enabled;
    }

    protected override void OnWake()
    {
        Opacity = 0;
        ownSortingOrder = screenMaskCanvas.SortingOrder;
    }

    protected override void OnLateUpdate()
    {
        if (screenRectGetter is not { } getter)
            return;
        var t = AnimationDuration > 0 ? Math.Min((float)(Time.Elapsed - animationStartTime) / AnimationDuration, 1) : 1;
        Opacity = OpacityAnimationCurve.Evaluate(t);
        var target = Ask(getter);
        var size = target.Size * ScaleAnimationCurve.Evaluate(t);
        maskImage.TargetBounds = new Rect(target.Center - size / 2, size);
    }

    protected override void OnDestroy()
    {
        FreeRaycasters();
        circle?.Texture.Dispose();
        roundedRectangle?.Texture.Dispose();
        base.OnDestroy();
    }

    private static Func<Rect> Follow(Graphic graphic) => () => graphic.IsAlive() ? graphic.Node.WorldRect : default;

    private static Sprite PaintShape(float cornerRadius) => new(Texture.Paint(ShapeSize, ShapeSize, canvas =>
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShapeBlur);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = blur };
        var area = SKRect.Inflate(SKRect.Create(ShapeSize, ShapeSize), -3 * ShapeBlur, -3 * ShapeBlur);
        canvas.DrawRoundRect(area, cornerRadius, cornerRadius, paint);
    }));

    [Inject]
    private void Initialize(LogoutSignal logoutSignal) => Subscribe(logoutSignal, Disable);

    private IEnumerator Show(Func<Rect> getter, Sprite? shape, float delay)
    {
        if (delay > 0)
            yield return new WaitForSeconds(delay);
        screenRectGetter = getter;
        maskImage.Shape = shape;
        animationStartTime = Time.Elapsed;
        screenMaskCanvas.Enabled = true;
    }

    private Rect Ask(Func<Rect> getter)
    {
        try
        {
            return getter();
        }
        catch (Exception exception)
        {
            Log.Error($"Exception when invoking screenRectGetter: {exception}");
            screenRectGetter = static () => default;
            return default;
        }
    }

    private void BlockRaycasters()
    {
        FreeRaycasters();
        blocked.AddRange(Stage.Scenes.FindAll<GraphicRaycaster>().Where(raycaster => raycaster.Node != Node));
        foreach (var raycaster in blocked)
            raycaster.Filter = Nowhere;
    }

    private void FreeRaycasters()
    {
        foreach (var raycaster in blocked)
            raycaster.Filter = null;
        blocked.Clear();
    }
}
