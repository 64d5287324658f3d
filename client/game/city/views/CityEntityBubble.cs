using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.Views;

/// <summary>The bubble with an icon that floats over a building. The building's behaviours choose the icon.</summary>
public sealed class CityEntityBubble : Component
{
    private const float PopSeconds = 0.3f, IconSide = 0.52f, TapMargin = 0.06f, FarAway = 8.5f, ReachOfGrowth = 8;

    private static readonly Material Greyed = new() { Desaturate = 1 };

    [Wired] private readonly Sprite normalBackground = null!, desaturatedBackground = null!;
    [Wired] private readonly Sprite idleSprite = null!, pendingSprite = null!;
    [Wired] private readonly Template nhEffectTemplate = null!, spellsEffectTemplate = null!;
    [Wired] private readonly SpriteRenderer iconSpriteRenderer = null!, backgroundSpriteRenderer = null!;
    [Wired] private readonly Node stand = null!, balloon = null!, effectPlace = null!;

    private Node? nhEffectObject, spellsEffectObject;
    private Vector2 localPosition;
    private int lastShownFrame = -1;

    public ICityEntity? CityEntity { get; private set; }

    public bool IsClickable { get; set; } = true;

    /// <summary>Null while the bubble is empty.</summary>
    public Sprite? Icon => balloon.ActiveSelf ? iconSpriteRenderer.Sprite : null;

    /// <summary>The bubble's icon. Returns null for idle buildings, because their icon has no background.</summary>
    public Sprite? Offer => backgroundSpriteRenderer.Enabled ? Icon : null;

    /// <summary>Called when the bubble shows or hides an icon.</summary>
    public Action? Changed { get; set; }

    /// <param name="parent">The entity's view.</param>
    /// <param name="bubbleSize">The scale of the bubble.</param>
    /// <param name="bubbleOffset">The position of the bubble's upper left corner, relative to the parent.</param>
    /// <param name="entity">The entity to which a tap on the bubble applies.</param>
    public void Setup(Node parent, float bubbleSize, Vector2 bubbleOffset, ICityEntity entity)
    {
        CityEntity = entity;
        Node.SetParent(parent);
        Node.LocalScale = new Vector2(bubbleSize);
        Node.LocalPosition = localPosition = bubbleOffset + normalBackground.Bounds.Size * new Vector2(0.5f, -0.5f) * bubbleSize;
    }

    public void ReturnToOriginalOffset() => Node.LocalPosition = localPosition;

    public void SetWorldPosition(Vector2 position) => Node.Position = position;

    /// <summary>If two bubbles with the same icon are closer than this, only one is shown.</summary>
    public static float ReachFrom(float cameraSize) => ReachOfGrowth * (GrowthFrom(cameraSize) - 1);

    /// <summary>Keeps the bubble readable when the camera zooms out.</summary>
    public void SeenFrom(float cameraSize)
    {
        var growth = GrowthFrom(cameraSize);
        stand.LocalScale = new Vector2(growth);
        stand.LocalPosition = new Vector2(0, normalBackground.Bounds.YMin * (1 - growth));
    }

    /// <summary>Hides or shows the bubble. The map view hides a bubble if a nearby bubble already shows the same icon.</summary>
    public void SetHidden(bool isHidden) => stand.SetActive(!isHidden);

    /// <summary>
    /// Whether a tap at this position in the world hits the bubble. Always false if the bubble is hidden or cannot be tapped.
    /// </summary>
    public bool IsHit(Vector2 point)
    {
        var area = normalBackground.Bounds;
        var margin = new Vector2(TapMargin);
        return IsClickable && backgroundSpriteRenderer.IsActiveAndEnabled
            && Rect.FromMinMax(area.Min - margin, area.Max + margin).Contains(stand.ToLocal(point));
    }

    public void SetIconSprite(Sprite? sprite, bool isDesaturated) => SetIconSprite(sprite, isDesaturated, isDesaturated);

    /// <summary>Shows an icon in the bubble. A bubble with a red background cannot be tapped.</summary>
    public void SetIconSprite(Sprite? sprite, bool isDesaturated, bool isRedBackground)
    {
        SetIcon(sprite, isDesaturated);
        SetBubbleBackground(isRedBackground);
        backgroundSpriteRenderer.Enabled = true;
        IsClickable = !isRedBackground;
        Appear();
    }

    public void SetDesaturateProperty(bool isActive) => iconSpriteRenderer.Material = isActive ? Greyed : null;

    public void SetBubbleBackground(bool isDesaturated) =>
        backgroundSpriteRenderer.Sprite = isDesaturated ? desaturatedBackground : normalBackground;

    /// <summary>While active, the bubble shows that the building waits for the server's answer.</summary>
    public void SetPendingActive(bool isActive)
    {
        SetIcon(pendingSprite, isActive);
        SetBubbleBackground(isActive);
        IsClickable = !isActive;
    }

    public void ShowIdleIcon()
    {
        SetIcon(idleSprite, isDesaturated: false);
        iconSpriteRenderer.Node.LocalScale = Vector2.One;
        backgroundSpriteRenderer.Enabled = false;
        IsClickable = false;
        Appear();
    }

    /// <summary>Hides the bubble, but not the effects around it.</summary>
    public void ClearBubble()
    {
        if (IsDestroyed)
            return;
        if (balloon.ActiveSelf)
            lastShownFrame = Time.Frame;
        balloon.SetActive(false);
        IsClickable = false;
        Changed?.Invoke();
    }

    public void ShowNHEffect() => nhEffectObject ??= nhEffectTemplate.Instantiate(effectPlace);

    public void ClearNHEffect() => Clear(ref nhEffectObject);

    public void ShowSpellEffect() => spellsEffectObject ??= spellsEffectTemplate.Instantiate(effectPlace);

    public void ClearSpellEffect() => Clear(ref spellsEffectObject);

    private static float GrowthFrom(float cameraSize) => MathF.Sqrt(Math.Max(1, cameraSize / FarAway));

    private static void Clear(ref Node? effect)
    {
        effect.OrNull()?.Destroy();
        effect = null;
    }

    // Scales the icon to the bubble, because icons come in any size.
    private void SetIcon(Sprite? sprite, bool isDesaturated)
    {
        iconSpriteRenderer.Sprite = sprite;
        SetDesaturateProperty(isDesaturated);
        if (sprite is { Bounds.Size: var size })
            iconSpriteRenderer.Node.LocalScale = new Vector2(IconSide / Math.Max(size.X, size.Y));
    }

    // Plays no animation if the bubble was emptied in the same frame, because then one icon only replaces another.
    private void Appear()
    {
        Changed?.Invoke();
        if (balloon.ActiveSelf)
            return;
        balloon.SetActive(true);
        if (lastShownFrame == Time.Frame)
            return;
        balloon.KillTweens();
        balloon.LocalScale = new Vector2(0.3f);
        balloon.TweenScale(1, PopSeconds).WithEase(Ease.OutBack);
    }
}
