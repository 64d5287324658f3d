/*
 * Swaps the live city cameras for a still picture while a dialog window is open. OnOpened merely
 * requests the picture, and OnUpdate takes it once the camera animation has ended.
 * SetCityVisibilty switches the image and the cameras and cancels a pending request, so each way
 * of showing or hiding the city passes through it. The texture belongs to this class and is
 * released by Flush.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.City.Views;

/// <summary>While windows cover the city, shows a screenshot of the city instead, which is faster to draw.</summary>
public sealed class CityScreenshotViewController : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly RawImage staticViewImage = null!;
    [Wired] private readonly Camera[] cameras = [];

    private ICityMapCameraController flyingCamera = null!;
    private Texture? renderTexture;
    /// <summary>
    /// Stays true until OnAllClosed, so that just the first of several stacked windows can request
    /// a picture.
    /// </summary>
    private bool hasOpenDialogWindow;

    // Whether to replace the city behind a window with a screenshot as soon as the camera stops.
    private bool awaitsPicture;
    private GameStateId currentGameState = GameStateId.Unknown;
    private float renderTextureResolutionRatio = 0.5f;

    private bool IsCityState => currentGameState is GameStateId.City or GameStateId.Visiting;

    public void ShowScreenshot()
    {
        // The picture is taken before the live cameras are switched off.
        ReallocateRenderTexture();
        SetCityVisibilty(showScreenshot: true, showCity: false);
    }

    public void HideScreenshot()
    {
        // The image is disabled before Flush takes its texture away, so it is not drawn empty.
        SetCityVisibilty(showScreenshot: false, showCity: true);
        Flush();
    }

    /// <summary>Takes a new screenshot for the current size of the screen.</summary>
    public void ReallocateRenderTexture()
    {
        // Frees the old texture first, so two pictures are not held at once. At a ratio of 0.5, a
        // screen of 1920 by 1080 gives a picture of 960 by 540.
        Flush();
        staticViewImage.Texture = renderTexture =
            Camera.TakePicture(Stage.ScreenSize * renderTextureResolutionRatio, cameras);
    }

    public void SetCityVisibilty(bool showScreenshot, bool showCity)
    {
        staticViewImage.Enabled = showScreenshot;
        awaitsPicture = false;
        foreach (var camera in cameras)
            camera.Enabled = showCity;
    }

    protected override void OnUpdate()
    {
        if (awaitsPicture && !flyingCamera.IsAnimationRunning)
            ShowScreenshot();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Flush();
    }

    [Inject]
    private void Initialize(
        AllDialogClosedSignal allClosed, DialogOpenedSignal opened, GameStateChangedSignal stateChanged,
        DeviceResolutionChangedSignal resolutionChanged, ISystemMemoryInfoDataProvider memory,
        ICityMapCameraController flyingCamera)
    {
        this.flyingCamera = flyingCamera;
        renderTextureResolutionRatio = memory.IsLowMemoryDevice() ? 0.5f : 1;
        Subscribe(allClosed, OnAllClosed);
        Subscribe(opened, OnOpened);
        Subscribe(stateChanged, OnStateChanged);
        Subscribe(resolutionChanged, OnResolutionChanged);
    }

    private void OnOpened(OpenedDialogData window)
    {
        // Some windows let the player switch buildings, so the city must stay visible behind them.
        var needsCity = window.DialogParams is ICityEntity { Type.CanSwitchBetweenBuildings: true };
        // If the first window needs the city, windows opened on top of it request nothing either,
        // because hasOpenDialogWindow is already true.
        awaitsPicture |= !needsCity && IsCityState && !hasOpenDialogWindow;
        hasOpenDialogWindow = true;
    }

    private void OnAllClosed()
    {
        // In other game states OnStateChanged has switched the cameras off, and closing a window
        // must not switch them on again.
        if (IsCityState)
            HideScreenshot();
        hasOpenDialogWindow = false;
    }

    private void OnStateChanged(GameStateId state)
    {
        currentGameState = state;
        SetCityVisibilty(showScreenshot: false, showCity: IsCityState);
        Flush();
    }

    private void OnResolutionChanged()
    {
        // A picture on display has the old screen size and must be taken again. A pending one will
        // use the new size anyway.
        if (staticViewImage.Enabled && hasOpenDialogWindow)
            ShowScreenshot();
    }

    private void Flush()
    {
        // Detaches the texture before disposing of it, so the image does not refer to a released
        // one. Repeated calls do no harm.
        staticViewImage.Texture = null;
        renderTexture?.Dispose();
        renderTexture = null;
    }
}
