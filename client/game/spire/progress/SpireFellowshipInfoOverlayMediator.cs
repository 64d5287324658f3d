/*
 * Covers the fellowship progress while the player cannot contribute, and disappears once they can.
 * Refresh derives everything from the current membership; it runs at the start and again whenever
 * the own guild changes.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Explains why the player cannot contribute to a fellowship's progress.</summary>
public sealed class SpireFellowshipInfoOverlayMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent fellowshipButton = null!;
    [Wired] private readonly Text infoLabel = null!;

    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnStart()
    {
        fellowshipButton.AddOnClickListener(() => openDialog.Execute(DialogConstants.NoGuildWindow));
        // The signal only reports later changes, so the first state has to be set here.
        Refresh();
    }

    [Inject]
    private void Initialize(OwnGuildChangedSignal guildChanged) => Subscribe(guildChanged, Refresh);

    private void Refresh()
    {
        Node.SetActive(!fellowship.CanContributeToSpireProgress);
        // A member who joined too late sees the text alone, since the button's window is meant for
        // players without a guild.
        fellowshipButton.Node.SetActive(!ownGuild.IsInGuild);
        infoLabel.Text = this._(
            ownGuild.IsInGuild
                ? "FELLOWSHIPPROGRESS|You did join the fellowship recently and will be able to earn fellowship rewards when the spire restarts the next time."
                : "SPIRE|Join or found a Fellowship to participate and earn rewards!");
    }
}
