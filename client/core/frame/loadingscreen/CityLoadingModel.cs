/*
 * Turns reports about loading into one finished signal for each change from loading to not
 * loading, while the question whether the city is loaded goes straight to the stage.
 */
namespace Tessary.Client.Core.Frame.LoadingScreen;

public interface ICityLoadingDataProvider
{
    /// <summary>Whether the city's scene is loaded.</summary>
    bool IsCitySceneLoadingFinished { get; }
}

public interface ICityLoadingSetter
{
    void SetCityScenesLoading(bool isLoading);
}

public sealed class CityLoadingModel(CityScenesLoadingFinishedSignal.Trigger finished)
    : InvalidatableModel, ICityLoadingDataProvider, ICityLoadingSetter
{
    private bool areCityScenesLoading, haveCityScenesBeenLoadedOnce;

    public bool IsCitySceneLoadingFinished => Stage.Current.Scenes.IsLoaded(SceneNames.City);

    public void SetCityScenesLoading(bool isLoading)
    {
        // Drops repeated reports, so a false without an earlier true fires nothing.
        if (areCityScenesLoading == isLoading)
            return;
        areCityScenesLoading = isLoading;
        if (isLoading)
            return;
        // Sends true for the first finish and false for later ones, until Invalidate resets the
        // flag.
        finished.Fire(!haveCityScenesBeenLoadedOnce);
        haveCityScenesBeenLoadedOnce = true;
    }

    public override void Invalidate() => areCityScenesLoading = haveCityScenesBeenLoadedOnce = false;
}
