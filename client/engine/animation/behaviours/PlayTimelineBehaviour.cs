namespace Tessary.Client.Engine.Animation.Behaviours;

public sealed class PlayTimelineBehaviour : ManagerBehaviour<SequencePlayerManager>
{
    private SequencePlayer? sequencePlayer;

    public string DirectorSetName { get; set; } = "";

    public SequenceWrap WrapMode { get; set; }

    /// <summary>
    /// Whether to set the trigger when the set's last player is done. A player that holds its last pose or loops never is.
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
