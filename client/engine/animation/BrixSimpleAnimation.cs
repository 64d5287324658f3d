namespace Tessary.Client.Engine.Animation;

/// <summary>
/// Plays a clip once. If this component is disabled before the clip ends, the clip stops and the callback is not called.
/// </summary>
public sealed class BrixSimpleAnimation : Component
{
    private SequencePlayer? player;
    private Action? animationFinishCallback;

    public Clip? AnimationClip { get; set; }

    public bool IsPlaying => player is { IsPlaying: true };

    /// <summary>Does nothing if the clip is already playing.</summary>
    public void Play(Action? animationFinishCallback = null)
    {
        if (IsPlaying)
        {
            Log.Info("Animation is playing already");
            return;
        }

        if (player is null)
        {
            player = Node.Add<SequencePlayer>();
            player.Finished += OnFinished;
        }

        this.animationFinishCallback = animationFinishCallback;
        player.Clip = AnimationClip;
        player.Play();
    }

    protected override void OnDisable()
    {
        player?.Pause();
        animationFinishCallback = null;
    }

    private void OnFinished()
    {
        var callback = animationFinishCallback;
        animationFinishCallback = null;
        callback?.Invoke();
    }
}
