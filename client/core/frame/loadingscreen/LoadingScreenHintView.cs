/*
 * Shows one hint and switches the node off for an empty one. The value must not be null, because
 * its length is read.
 */
namespace Tessary.Client.Core.Frame.LoadingScreen;

public sealed class LoadingScreenHintView : Component
{
    [Wired] private readonly Text loadingHintText = null!;

    /// <summary>An empty text hides the view.</summary>
    public string Hint
    {
        get => loadingHintText.Text;
        set
        {
            loadingHintText.Text = value;
            Node.SetActive(value.Length > 0);
        }
    }
}
