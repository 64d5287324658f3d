namespace Tessary.Client.Game.City.Treasures;

/// <summary>The kinds of treasure. The server uses the same names in lower case.</summary>
public enum TreasureHuntType
{
    NEIGHBOURLY_HELP,
    CURRENCY_EVENT,
    VIDEO_AD,
}

/// <summary>A treasure in the city, which the player collects with a tap.</summary>
public sealed class TreasureHuntCityView : Component
{
    private const float ANIMATION_TIME = 1, TREASURE_HUNT_SET_PENDING_DELAY = 0.66f;

    private static readonly Material SpriteDesaturationEffect = new() { Desaturate = 1 };

    [Wired] private readonly ParticleEmitter treasureParticleSystem = null!;
    [Wired] private readonly SpriteRenderer spriteRenderer = null!, pendingSpriteRenderer = null!, shade = null!;

    private Material? defaultMaterial;
    private IEnumerator? showPendingDelayed;

    public event Action<TreasureHuntCityView>? OnHideCompleteCallback;

    public bool WasCollected { get; private set; }

    /// <summary>The index of the place in the city where the treasure lies.</summary>
    public int Index { get; set; }

    public TreasureHuntType TreasureType { get; set; }

    public bool IsCollectable() => showPendingDelayed is null && !WasCollected;

    /// <summary>
    /// Whether the point is on the treasure. The sign above a <see cref="TreasureHuntType.VIDEO_AD"/> treasure counts too.
    /// </summary>
    public bool IsHit(Vector2 worldPoint) => IsActiveAndEnabled
        && spriteRenderer.Node.GetAllInChildren<SpriteRenderer>().Exists(part => part.Bounds.Contains(worldPoint));

    /// <summary>Turns the treasure grey if the server does not answer soon.</summary>
    public void SetPending() => StartRoutine(showPendingDelayed = ShowPending());

    public void Collect()
    {
        WasCollected = true;
        if (showPendingDelayed is not null)
        {
            StopRoutine(showPendingDelayed);
            showPendingDelayed = null;
            pendingSpriteRenderer.Enabled = false;
            spriteRenderer.Material = defaultMaterial;
        }

        treasureParticleSystem.Play();
        shade.TweenAlpha(0, ANIMATION_TIME);
        spriteRenderer.TweenColor(Color.White.WithAlpha(0), ANIMATION_TIME)
            .OnComplete(() => OnHideCompleteCallback?.Invoke(this));
    }

    protected override void OnWake()
    {
        pendingSpriteRenderer.Enabled = false;
        defaultMaterial = spriteRenderer.Material;
    }

    private IEnumerator ShowPending()
    {
        yield return new WaitForSeconds(TREASURE_HUNT_SET_PENDING_DELAY);
        pendingSpriteRenderer.Enabled = true;
        spriteRenderer.Material = SpriteDesaturationEffect;
    }
}
