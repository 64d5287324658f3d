namespace Tessary.Client.Core.Frame.LoadingScreen;

public interface ILoadingHintsModelDataProvider
{
    bool AreHintsLoaded();

    /// <summary>The same hint until it was used; then one of those not yet used. Empty while there are none.</summary>
    string GetNextLoadingHint();
}

public interface ILoadingHintsModelSetter
{
    void SetLoadingHints(IEnumerable<string> texts);

    /// <summary>The last hint was on screen long enough to be read.</summary>
    void LastHintWasUsed();
}

/// <summary>Hands out every hint once before it repeats any.</summary>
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
