/*
 * Turns flying icon commands into icons on a canvas of their own and fires a signal when one
 * arrives. Both public methods work out a start in screen pixels, one through a camera and one
 * from a node, and pass it to PlayFlyingBlimp. That method creates the canvas when needed,
 * instantiates the icon, finds its target and starts the flight. The canvas is kept between
 * flights and destroyed with its icons on a state change, so the next flight creates a new one.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>Lets icons fly to their targets. An icon never arrives if the game state changes during its flight.</summary>
public sealed class FlyingBlimpViewController(
    Container container,
    IFlyingBlimpViewProvider targets,
    IGameStateModelDataProvider gameState,
    ICityMapCameraController cityCamera,
    ISystemMemoryInfoDataProvider memory,
    GameStateChangedSignal stateChanged,
    FlyingBlimpAnimationCompletedSignal.Trigger completed) : QuorController
{
    private const int MAX_SIMULTANEOUS_BLIMPS_ON_LOW_MEMORY_DEVICES = 5;
    private const int SortingOrder = 4900;

    private Node? canvas;

    public void PlayWorldSpaceFlyingBlimp(FlyingBlimpParameter parameter)
    {
        var state = gameState.CurrentGameStateId;
        var camera = state is GameStateId.City or GameStateId.Visiting
            ? cityCamera.GetCamera()
            : Stage.Current.Get<Renderer>().MainCamera;
        // This is only recorded: the start then stays null, and the icon arrives at once instead
        // of flying.
        if (camera is null)
            ErrorTracking.RecordException("CameraNotFoundException", $"No camera found for {state}");
        PlayFlyingBlimp(parameter, camera?.WorldToScreen(parameter.StartPosition));
    }

    public void PlayUIFlyingBlimp(UIFlyingBlimpParameter parameter) =>
        PlayFlyingBlimp(parameter, parameter.Start.WorldRect.Center);

    protected override void SubscribeToBus() => Subscribe(stateChanged, _ => canvas.OrNull()?.DestroyNow());

    private void PlayFlyingBlimp(BaseFlyingBlimpParameter parameter, Vector2? start)
    {
        canvas = canvas.OrNull() ?? CreateCanvas();
        // Counted before the new icon joins the canvas, so on a low memory device five can fly and
        // a sixth arrives at once.
        var isCrowded = memory.IsLowMemoryDevice() && canvas.Children.Count >= MAX_SIMULTANEOUS_BLIMPS_ON_LOW_MEMORY_DEVICES;
        // Created even if it will not fly, because the arrival signal needs the kind set in its
        // template.
        var icon = container.Instantiate(parameter.BlimpTemplate, canvas).Require<FlyingBlimpView>();
        if (start is null || isCrowded)
        {
            Arrive();
            return;
        }

        var kind = parameter.Target ?? icon.TargetKind;
        // Without a target the icon is removed and no arrival is signalled.
        if (targets.GetTargetPosition(kind) is not { } target)
        {
            icon.Node.DestroyNow();
            ErrorTracking.RecordException("BlimpTargetNotFoundException", $"No blimp target found for {kind}");
            return;
        }

        icon.SetupWithStartPosition(start.Value);
        if (parameter.IconSprite is { } sprite)
            icon.SetSprite(sprite);
        icon.SetAmountText(parameter.BlimpText);
        icon.Play(target, Arrive);

        void Arrive()
        {
            icon.Node.DestroyNow();
            // Carries the template's kind even if parameter.Target has sent the icon elsewhere.
            completed.Fire(icon.TargetKind);
        }
    }

    private static Node CreateCanvas()
    {
        var node = new Node("FlyingBlimpCanvas");
        node.Add(new Canvas { TakesTouches = false }).SortingOrder = SortingOrder;
        return node;
    }
}
