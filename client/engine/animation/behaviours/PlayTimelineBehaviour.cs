namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class PlayTimelineBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    private SequencePlayer? sequencePlayer;

    public string DirectorSetName { get; set; } = "";

    public SequenceWrap WrapMode { get; set; }

    /// <summary>
    /// Whether to set <see cref="TimelineFinishedTrigger"/> when the last player in the set has finished. A player that loops or
    /// holds its last pose never finishes.
    /// </summary>
    public bool CanTriggerStateChange { get; set; }

    public string TimelineFinishedTrigger { get; set; } = "";

    public override void OnUpdate(Animator animator)
    {
        if (CanTriggerStateChange && sequencePlayer is { IsDone: true })
            animator.SetTrigger(TimelineFinishedTrigger);
    }

    protected override void InternalOnStateEnter(SequencePlayerManager manager) =>
        sequencePlayer = manager.Play(DirectorSetName, WrapMode);
}
