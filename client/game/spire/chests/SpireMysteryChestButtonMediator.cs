/*
 * Keeps the mystery chest button in step with the number of available chests. UpdateButton runs on
 * start, when the chests change and when all dialogs have closed, and sets the click handler,
 * animators and counts anew.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Client.Game.Spire.Chests;

/// <summary>Shows the number of mystery chests on the map. A click moves the camera to the first one.</summary>
public sealed class SpireMysteryChestButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Animator buttonAnimator = null!, indicatorAnimator = null!;
    [Wired] private readonly Text greenCount = null!, redCount = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISpireCameraController cameraController = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;

    protected override void OnStart() => UpdateButton();

    [Inject]
    private void Initialize(SpireMysteryChestsChangedSignal chestsChanged, AllDialogClosedSignal allClosed)
    {
        Subscribe(chestsChanged, UpdateButton);
        Subscribe(allClosed, UpdateButton);
    }

    private void UpdateButton()
    {
        // A change behind an open dialog is not shown yet; AllDialogClosedSignal brings the update
        // later.
        if (dialogs.HasOpenDialogs)
            return;
        // Without this, listeners would pile up and one click would pan several times. At zero
        // chests none is added back.
        button.RemoveAllListeners();
        var count = spire.GetAvailableMysteryChestCount();
        if (count > 0)
            button.Clicked += cameraController.PanToAvailableMysteryChest;
        buttonAnimator.SetInt("ChestCount", count);
        indicatorAnimator.SetInt("ChestCount", count);
        greenCount.Text = redCount.Text = $"{count}";
    }
}
