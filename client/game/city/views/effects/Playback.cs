using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views.Effects;

using Direction = PlaybackStats.Direction;
using Status = PlaybackStats.Status;

/// <summary>Plays the animation of a building or a street character, and fades the sprite in and out.</summary>
public sealed class Playback : Component
{
    private const float TWEEN_DURATION = 0.4f;
    private const string CHANGE_DIRECTION = "ChangeDirection", CHANGE_STATE = "ChangeState", START_TIME = "StartTime";

    private Status currentState, oldState;
    private Direction currentDirection = Direction.None, oldDirection = Direction.None;

    /// <summary>The node with the building's or character's sprite.</summary>
    public Node? AnimationGO { get; set; }

    public SpriteRenderer? Sprite => AnimationGO?.Get<SpriteRenderer>();

    public Direction NewDirection
    {
        get => currentDirection;
        set
        {
            currentDirection = value;
            UpdatePlayback();
        }
    }

    public void StartPlayback() => SetState(Status.Playing);

    public void StopPlayback() => SetState(Status.Stopped);

    public void AnimateCreation()
    {
        if (Sprite is not { } sprite)
            return;
        sprite.KillTweens();
        sprite.Color = Color.White.WithAlpha(0);
        sprite.TweenAlpha(1, TWEEN_DURATION);
    }

    /// <summary>
    /// Fades the sprite out and then calls <paramref name="onComplete"/>. If there is no sprite, the call comes immediately.
    /// </summary>
    public void AnimateRemove(Action? onComplete)
    {
        if (Sprite is not { } sprite)
        {
            onComplete?.Invoke();
            return;
        }

        sprite.KillTweens();
        sprite.TweenAlpha(0, TWEEN_DURATION).OnComplete(() =>
        {
            currentDirection = Direction.None;
            onComplete?.Invoke();
        });
    }

    protected override void OnStart() => UpdatePlayback();

    protected override void OnEnable() => UpdatePlayback();

    private void SetState(Status state)
    {
        currentState = state;
        UpdatePlayback();
    }

    private void UpdatePlayback()
    {
        var animator = AnimationGO?.Get<Animator>();
        if (currentState != oldState)
        {
            if (currentState == Status.Playing)
                animator?.SetFloat(START_TIME, Random.Shared.NextSingle());
            animator?.SetInt(CHANGE_STATE, (int)currentState);
            AnimationGO?.Get<BuildingPicture>()?.IsWorking = currentState == Status.Playing;
        }

        if (currentDirection != oldDirection)
        {
            animator?.SetInt(
                CHANGE_DIRECTION,
                currentDirection switch { Direction.East => 1, Direction.South => 2, Direction.West => 3, _ => 0 });
            Node.Get<WalkerLook>()?.Face(currentDirection);
        }

        oldState = currentState;
        oldDirection = currentDirection;
    }
}
