using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>Reports the end of the tutorial to the server, and waits for the answer.</summary>
public sealed class CompletedTutorialRequestStep(
    TutorialHelpers helpers, ITutorialModelDataProvider tutorial, LoadingWaits waits, CompleteTutorialCommand complete,
    RelogCommand relog, IDialogModelDataProvider dialogs)
    : TutorialStep(helpers)
{
    protected override bool IsReady => true;

    protected override bool IsDone => tutorial.HasReceivedTutorialFinish;

    protected override Vector2 ArrowPosition => default;

    /// <summary>Tells the server that the tutorial is over. If no answer comes, logs in again to repeat the message.</summary>
    public override IEnumerator ExecuteStep()
    {
        Helpers.BlockAllInput();
        Helpers.DeselectSelectedCityEntity();

        // Removes the mask, so that the player can click the popup that offers to try again.
        Helpers.ScreenMask.Disable();
        waits.Ask(complete.Execute);
        yield return waits.UntilOrTimeout(() => IsDone, endsOnFailure: true);

        // The new login would close the popup that explains the failure.
        while (!IsDone && dialogs.HasOpenDialogs)
            yield return null;
        if (!IsDone)
            relog.Execute();
    }

    protected override void PrepareForUserInteraction()
    {
    }
}
