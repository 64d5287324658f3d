namespace Tessary.Platform.Ui;

/// <summary>
/// A label. It shows either <see cref="TextGraphic.Text"/> or the translation of <see cref="Key"/>, whichever was set last.
/// </summary>
public class Text : TextGraphic
{
    private bool translating;

    /// <summary>
    /// The key of the text to show. <see cref="Wording"/> translates the key, and does so again when the language changes.
    /// </summary>
    public string? Key
    {
        get;
        set
        {
            field = value;
            Translate();
        }
    }

    internal void Translate()
    {
        if (Key is not { } key)
            return;
        var words = key.Length == 0 ? "" : (Stage ?? Stage.Current).Get<Wording>().Translate(key);
        translating = true;
        Text = words;
        translating = false;
    }

    private protected override void OnTextSet()
    {
        if (!translating)
            Key = null;
    }
}
