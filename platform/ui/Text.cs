namespace Tessary.Platform.Ui;

/// <summary>A label. It shows either the text it is given or the translation of a key, whichever was set last.</summary>
public class Text : TextGraphic
{
    private bool translating;

    /// <summary>Translated by the stage's <see cref="Wording"/>, now and whenever the language changes.</summary>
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
