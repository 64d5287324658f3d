namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class PlayTimelineBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    private SequencePlayer? sequencePlayer;

    public string DirectorSetName { get; set; } = "";

    public SequenceWrap WrapMode { get; set; }

    /// <summary>
    /// Whether to set <see cref="TimelineFinishedTrigger"/> when the last <see cref="SequencePlayer"/> in the set has finished.
    /// Only works with <see cref="SequenceWrap.None"/>.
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
