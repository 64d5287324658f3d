using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>The progress bar and the step counter of the loading screen.</summary>
public sealed class CityLoadingMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text loadingInfoText = null!, loadingStatusInfoText = null!;
    [Wired] private readonly ProgressBar progressBar = null!;

    private SmoothProgressBar smoothProgressBar = null!;
    private readonly HashSet<CityLoadingState> reached = [];
    private int currentStep;
    private int shownPercent = -1;

    // Set up in OnWake, because the game state that loads this scene may report its first stages before OnStart.
    protected override void OnWake()
    {
        smoothProgressBar = progressBar.Node.Require<SmoothProgressBar>();
        progressBar.MaxValue = CityLoadingState.GetAccumulatedWeight();
        progressBar.Value = 0;
        smoothProgressBar.Reset();
        UpdateLoadingStatus(CityLoadingState.START);
    }

    protected override void OnLateUpdate()
    {
        var percent = (int)MathF.Round(progressBar.NormalizedValue * 100);
        if (percent != shownPercent)
        {
            shownPercent = percent;
            loadingStatusInfoText.Text = $"{percent / 100f:p0}";
        }
    }

    private void UpdateLoadingStatus(CityLoadingState? state)
    {
        // After a retry, some stages are reported again. They must not be counted twice.
        if (state is null || !reached.Add(state))
            return;

        // The last stage always fills the whole bar, because some of the earlier stages may have been skipped.
        smoothProgressBar.AddValue(state == CityLoadingState.LOADED_CITY_ENTITIES ? progressBar.MaxValue : state.GetWeight());
        if (state.IsNewStep())
            currentStep = Math.Min(currentStep + 1, CityLoadingState.GetTotalNumberOfSteps());
        UpdateStepText();
    }

    private void UpdateStepText() =>
        loadingInfoText.Text = $"{this._("MOBILE_28|Loading...")} {currentStep} / {CityLoadingState.GetTotalNumberOfSteps()}";

    [Inject]
    private void Initialize(CityLoadingStateChangedSignal stateChanged, LocalizationUpdatedSignal localizationUpdated)
    {
        Subscribe(stateChanged, UpdateLoadingStatus);
        Subscribe(localizationUpdated, UpdateStepText);
    }
}
