using Tessary.Client.Engine.Device;

namespace Tessary.Client.Game.City.Views.Effects;

/// <summary>Animates a building when the player taps, moves or selects it, and can fade it or turn it grey.</summary>
public sealed class BuildingEffect : Component
{
    private const string SELECTION_EFFECT_TEMPLATE_RESOURCES_PATH = "City/Views/SelectionEffect";
    private const float HEIGHTSPEED = 0.33f, ROTATESPEED = 0.1f, ROTATIONDEGREES = 2.5f, FLY_HEIGHT_OFFSET = 0.4f;
    private const float X_GRID_OFFSET = 0.25f, EFFECT_OFFSET_Y = 0.5f, HIGHLIGHT_SCALE = 0.3f;

    private static readonly Curve
        FloatMeCurve = new(new(0, 0, 0, -1), new(1, 0, -1, 0)),
        RotateMeCurve = new(new(0, 0, 0, -1.5f), new(0.25f, -ROTATIONDEGREES), new(0.75f, ROTATIONDEGREES), new(1, 0, -1.5f, 0)),
        HighlightCurve = new(new(0, 0, 0, -2), new(1, 0, -2.25f, 0)),
        TouchMeCurve = new(new(0, 0, 0, -1.5f), new(0.4f, 0.5f), new(0.95f, 0));

    [Wired] private readonly SelectionGlow? glow;

    private readonly Material material = new();
    private float assetHeightStart, floatingTime, highlightTime;
    private Tween? touchMeTween;
    private Node? selectionEffectInstance;

    /// <summary>The renderers that this component fades or turns grey.</summary>
    public IReadOnlyList<WorldRenderer> ChildObject { get; set; } = [];

    public float TouchMeScaleMultiplier { get; set; } = 0.8f;

    public float TouchMeAnimationDuration { get; set; } = 0.4f;

    public float Alpha { get => material.Opacity; set => material.Opacity = value; }

    public bool IsDesaturatedFully { get => material.Desaturate > 0; set => material.Desaturate = value ? 1 : 0; }

    public bool IsTouchMeAnimationPlayable => touchMeTween is not { IsPlaying: true };

    /// <summary>
    /// Set this to play the animation that squashes a tapped building. If the animation is already playing, it is repeated.
    /// </summary>
    public bool ShouldTriggerTouchMe { get; set => Enabled |= field = value; }

    public bool IsFloating
    {
        get;
        set
        {
            if (value == field)
                return;
            if (value)
                assetHeightStart = Body.LocalPosition.Y;
            Enabled |= field = value;
            Pose(0, 0);
        }
    }

    public bool ShouldPlaySelectionEffect
    {
        get;
        set
        {
            if (value == field)
                return;
            Enabled |= field = value;
            PlaySelectionEffect(value);
        }
    }

    private Node Body => Node.Children is [var first, ..] ? first : Node;

    protected override void OnWake()
    {
        foreach (var renderer in ChildObject)
            renderer.Material = material;
    }

    protected override void OnUpdate()
    {
        if (IsFloating)
            Float();
        if (ShouldTriggerTouchMe && IsTouchMeAnimationPlayable)
            TouchMe();
        if (ShouldPlaySelectionEffect)
            Highlight();
        Enabled = IsFloating || ShouldTriggerTouchMe || ShouldPlaySelectionEffect;
    }

    private void Float()
    {
        var bob = FloatMeCurve.Evaluate(floatingTime * HEIGHTSPEED % 1);
        Pose(FLY_HEIGHT_OFFSET + bob, RotateMeCurve.Evaluate(floatingTime * ROTATESPEED % 1));
        floatingTime += Time.Delta;
    }

    private void Pose(float height, float degrees)
    {
        Body.LocalPosition = Body.LocalPosition with { Y = assetHeightStart + height };
        Body.LocalRotation = degrees;
    }

    private void TouchMe()
    {
        touchMeTween = Body.TweenScale(Body.LocalScale * TouchMeScaleMultiplier, TouchMeAnimationDuration).WithEase(TouchMeCurve);
        ShouldTriggerTouchMe = false;
    }

    private void Highlight()
    {
        material.Highlight = Math.Max(0, HighlightCurve.Evaluate(highlightTime) * HIGHLIGHT_SCALE);
        highlightTime = (highlightTime + Time.Delta) % 1;
    }

    private void PlaySelectionEffect(bool play)
    {
        material.Highlight = 0;
        highlightTime = 0;
        glow?.Node.SetActive(play);
        selectionEffectInstance?.Destroy();
        selectionEffectInstance = null;
        if (!play || Node.GetInParents<CityEntityView>() is not { } view)
            return;
        var sparkles = Stage.Assets.Load<Template>(SELECTION_EFFECT_TEMPLATE_RESOURCES_PATH)!.Instantiate<SelectionEffect>(Node);
        selectionEffectInstance = sparkles.Node;
        sparkles.Node.LocalPosition = new Vector2((view.Width - view.Length) * X_GRID_OFFSET, EFFECT_OFFSET_Y);
        sparkles.EffectWidth = view.Width + view.Length;
        sparkles.Activated = true;
    }
}
