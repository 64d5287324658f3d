namespace Tessary.Client.Core.Frame.LoadingScreen;

public interface ILoadingHintsModelDataProvider
{
    bool AreHintsLoaded();

    /// <summary>
    /// Returns a random hint that has not been used yet, or an empty text if no hints are loaded. The hint stays the same until
    /// <see cref="ILoadingHintsModelSetter.LastHintWasUsed"/> is called.
    /// </summary>
    string GetNextLoadingHint();
}

public interface ILoadingHintsModelSetter
{
    void SetLoadingHints(IEnumerable<string> texts);

    /// <summary>Call this after the current hint was shown long enough to be read.</summary>
    void LastHintWasUsed();
}

/// <summary>Returns each hint once before any hint is repeated.</summary>
public sealed class LoadingHintsModel(LoadingHintsLoadedSignal.Trigger loaded)
    : InvalidatableModel, ILoadingHintsModelDataProvider, ILoadingHintsModelSetter
{
    private List<string> hints = [], unused = [];
    private string previousHint = "";

    public bool AreHintsLoaded() => hints.Count > 0;

    public void SetLoadingHints(IEnumerable<string> texts)
    {
        hints = [.. texts.Where(text => !string.IsNullOrEmpty(text)).Distinct()];
        unused = [.. hints];
        loaded.Fire();
    }

    public string GetNextLoadingHint()
    {
        if (!AreHintsLoaded())
            return "";
        if (unused.Count == 0)
            unused.AddRange(hints);
        return unused.Contains(previousHint) ? previousHint : previousHint = Stage.Current.Get<RandomSource>().Pick(unused)!;
    }

    public void LastHintWasUsed() => unused.Remove(previousHint);

    public override void Invalidate()
    {
        hints = [];
        unused = [];
    }
}
