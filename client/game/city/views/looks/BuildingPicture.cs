namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// Draws a building together with its moving part and with effects such as smoke, so that they all fade and move as one.
/// </summary>
public sealed class BuildingPicture : SpriteRenderer
{
    // A moving part needs `StartingSeconds` to start or stop, and smoke needs `SmokeSeconds` to appear or vanish.
    private const double StartingSeconds = 0.8, SmokeSeconds = 1.4, SettledSeconds = 10;

    // The number of steps in which smoke becomes opaque. More steps take longer to draw.
    private const int Steps = 12;

    private readonly List<(IReadOnlyList<Sprite> Film, Vector2 Place)> effects = [];
    private IReadOnlyList<Sprite> frames = [];
    private Rect bounds;
    private double lastSeen = -SettledSeconds, changed = -SettledSeconds, lead, played, thickness;
    private bool isRunning, isVisibleOnlyAtWork;
    private float pixelsPerUnit;

    /// <summary>The picture without its moving part.</summary>
    public Sprite? Still { get; private set; }

    /// <summary>The current frame of the moving part. Null if no moving part is visible.</summary>
    public Sprite? Moving =>
        frames.Count == 0 || isVisibleOnlyAtWork && Thickness is 0 ? null : frames[(int)Frame % frames.Count];

    /// <summary>Turns a wheel or sail a little, so that it moves smoothly between two frames.</summary>
    public Matrix3x2 Turned => Moving is { } moving ? moving.TurnedAt(Frame % 1, pixelsPerUnit) : Matrix3x2.Identity;

    /// <summary>
    /// Whether the building is at work just now. If this changes while the building is visible, its moving part starts or stops
    /// gradually.
    /// </summary>
    public bool IsWorking { get; set; }

    public override Rect LocalBounds => FlipX || FlipY ? bounds.Transformed(Mirror) : bounds;

    protected override Sprite? Shown => Still;

    private double Played
    {
        get
        {
            double since = Time.Elapsed - changed, eased = Math.Min(since, StartingSeconds);
            var way = eased * eased / (2 * StartingSeconds);
            return played + (isRunning ? since - eased + way : eased - way);
        }
    }

    // The position in the animation, in frames. Adding 0.5 makes `(int)Frame` the nearest frame.
    private double Frame => Played * frames[0].FramesPerSecond + 0.5;

    private double Thickness =>
        Math.Clamp(thickness + (Time.Elapsed - changed) / (isRunning ? SmokeSeconds : -SmokeSeconds), 0, 1);

    /// <param name="picture">The building at rest.</param>
    /// <param name="number">Any number, such as the building's id. Buildings with different numbers do not move in step.</param>
    public void Show(Sprite? picture, int number)
    {
        Sprite = Still = picture;
        played = lead = Math.Abs(number) * 0.618 % SettledSeconds;
        frames = [];
        bounds = picture?.Bounds ?? default;
        effects.Clear();
        if (picture is null)
            return;

        using var scope = Texture.PutOffDecoding();
        if (CityPictures.PartsOf(picture) is var (still, moving))
        {
            Still = still;
            frames = moving.Frames;
            isVisibleOnlyAtWork = moving.IsHiddenWhileStopped;
            bounds = Around(bounds, frames[0].Bounds);
        }

        foreach (var (name, place) in picture.Spots)
        {
            if (CityPictures.Effect(name, picture) is not { } effect)
                continue;
            effects.Add((effect.Frames, place));
            bounds = Around(bounds, effect.Frames[0].Bounds.Transformed(Matrix3x2.CreateTranslation(place)));
        }
    }

    public override bool Covers(Vector2 worldPoint) =>
        base.Covers(worldPoint) || Moving is { } moving && Matrix3x2.Invert(Turned * Mirror, out var back)
            && moving.Covers(Vector2.Transform(Node.ToLocal(worldPoint), back));

    public override void Prepare(Camera camera)
    {
        base.Prepare(camera);
        if (frames.Count > 0)
            Prepare(frames[0], camera);
        foreach (var (film, _) in effects)
            Prepare(film[0], camera);
    }

    protected override void Draw(Painter painter)
    {
        var now = Time.Elapsed;
        if (IsWorking != isRunning)
        {
            var isWatched = now - lastSeen < StartingSeconds;

            // `Played` and `Thickness` are computed from the fields that are set below, so both are read first.
            var (playedUntilNow, thicknessNow) = (Played, Thickness);
            played = playedUntilNow;
            thickness = thicknessNow;
            changed = isWatched ? now : now - SettledSeconds;
            isRunning = IsWorking;
        }

        lastSeen = now;
        pixelsPerUnit = painter.PixelsPerUnit;
        var color = Color.WithAlpha(Color.A * (float)Math.Ceiling(Thickness * Steps) / Steps);
        if (painter.Alpha < 1 && frames.Count > 0 && !isVisibleOnlyAtWork)
        {
            using (painter.FadeAsOne(Around(Still!.Bounds, frames[0].Bounds).Transformed(Mirror).ToSkia()))
                DrawBuilding(painter, color);
        }
        else
        {
            DrawBuilding(painter, color);
        }

        if (Thickness is 0)
            return;
        for (var i = 0; i < effects.Count; i++)
        {
            var (film, place) = effects[i];
            Draw(painter, At(film, now + lead + i * 1.27), place, color);
        }
    }

    private static Rect Around(Rect one, Rect other) =>
        Rect.FromMinMax(Vector2.Min(one.Min, other.Min), Vector2.Max(one.Max, other.Max));

    private static Sprite At(IReadOnlyList<Sprite> film, double seconds) =>
        film[(int)(seconds * film[0].FramesPerSecond % film.Count)];

    private void DrawBuilding(Painter painter, Color colorAtWork)
    {
        base.Draw(painter);
        if (Moving is not { } moving)
            return;
        var color = isVisibleOnlyAtWork ? colorAtWork : Color;
        if (moving.Turn is null)
            painter.DrawSprite(moving, Mirror, color);
        else
            DrawTurning(painter, moving, Turned, color);
    }
}
