namespace Tessary.Client.Core.Frame.LoadingScreen;

public interface ILoadingHintsModelDataProvider
{
    bool AreHintsLoaded();

    /// <summary>The same hint until it was used; then one of those not yet used. Empty while there are none.</summary>
    string GetNextLoadingHint();
}
