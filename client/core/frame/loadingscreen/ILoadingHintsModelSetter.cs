namespace Tessary.Client.Core.Frame.LoadingScreen;

public interface ILoadingHintsModelSetter
{
    void SetLoadingHints(IEnumerable<string> texts);

    /// <summary>The last hint was on screen long enough to be read.</summary>
    void LastHintWasUsed();
}
