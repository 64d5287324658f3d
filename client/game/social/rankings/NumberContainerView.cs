/*
 * Shows a number in a text and can hide its whole node.
 */
namespace Tessary.Client.Game.Social.Rankings;

public sealed class NumberContainerView : Component
{
    [Wired] private readonly Text numberText = null!;

    /// <summary>
    /// Plain digits without group separators: 12500 becomes "12500".
    /// </summary>
    public void SetNumber(int value) => numberText.Text = value.ToString();

    public void Show(bool isShown) => Node.SetActive(isShown);
}
