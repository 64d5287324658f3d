using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>
/// Scrolls the board and its ground until the new columns are visible. Meanwhile, the player can't pick up tools.
/// </summary>
public sealed class TileEventViewScroller : Component
{
    [Wired] private readonly Node parent = null!, contentContainer = null!;
    [Wired] private readonly BlockingSpinner toolsBlocker = null!;
    [Wired] private readonly RawImage backgroundImage = null!;
    [Wired] private readonly float scrollTime = 1;

    [Inject] private readonly ITileEventSpriteResolver sprites = null!;

    private Tween? content, ground;
    private IEnumerator? waiting;
    private Action? completion;

    /// <summary>Scrolls to the new columns, and then calls the action. <see cref="Cancel"/> prevents the call.</summary>
    public void ScrollToRight(Action completion)
    {
        this.completion = completion;
        toolsBlocker.Show();
        StartRoutine(waiting = StartScrollAnimation());
    }

    /// <summary>If the board is scrolling, completes the scrolling immediately.</summary>
    public void Finish()
    {
        if (completion is null)
            return;
        var complete = completion;
        Cancel();
        complete();
    }

    public void Cancel()
    {
        completion = null;
        if (waiting is not null)
            StopRoutine(waiting);
        waiting = null;
        content?.Kill();
        ground?.Complete();
        ResetPosition();
        toolsBlocker.Hide();
    }

    public void ResetPosition() => contentContainer.AnchoredPosition = Vector2.Zero;

    protected override void OnStart()
    {
        backgroundImage.Texture ??= sprites.GetGroundSprite()?.Texture;
        toolsBlocker.Hide();
        ResetPosition();
    }

    private IEnumerator StartScrollAnimation()
    {
        // Waits a frame, until the layout includes the new columns.
        yield return null;
        waiting = null;
        var width = parent.Rect.Width;
        var uv = backgroundImage.UvRect;
        var distance = contentContainer.Rect.Width * contentContainer.LocalScale.X - width;
        content = contentContainer.TweenAnchoredX(-distance, scrollTime).OnComplete(Finish).For(this);
        ground = backgroundImage.TweenUvRect(new Rect(uv.X + distance / width * uv.Width, uv.Y, uv.Width, uv.Height), scrollTime)
            .For(this);
    }
}
