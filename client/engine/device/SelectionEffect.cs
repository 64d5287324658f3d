namespace Tessary.Client.Engine.Device;

/// <summary>The sparkles under a selected building.</summary>
public sealed class SelectionEffect : Component
{
    private const float MIN_TILES = 2, MAX_TILES = 20, MIN_WIDTH = 0.2f, MAX_WIDTH = 3;

    [Wired] private readonly ParticleEmitter sparkles = null!;

    private Vector2? restingArea;

    /// <summary>The building's width in cells. Set it before <see cref="Activated"/>.</summary>
    public float EffectWidth { get; set; } = MIN_TILES;

    /// <summary>How much the effect's horizontal scale grows with each further cell of the building's width.</summary>
    public float RemapScale { get; set; } = (MAX_WIDTH - MIN_WIDTH) / (MAX_TILES - MIN_TILES);

    public bool Activated
    {
        get;
        set
        {
            field = value;
            if (IsActiveAndEnabled)
                Show();
        }
    }

    protected override void OnStart() => Show();

    private void Show()
    {
        if (!Activated)
        {
            sparkles.Stop();
            return;
        }

        sparkles.Play();
        Node.LocalScale = new Vector2((EffectWidth - MIN_TILES) * RemapScale + MIN_WIDTH, 1);

        // Widens the area in which sparkles appear, and undoes the node's scale, so that the sparkles themselves are not
        // stretched.
        sparkles.Area = (restingArea ??= sparkles.Area) * Node.LocalScale;
        sparkles.Node.LocalScale = Vector2.One / Node.LocalScale;
    }
}
