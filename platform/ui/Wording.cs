namespace Tessary.Platform.Ui;

/// <summary>The stage's service that turns the <see cref="Text.Key"/> of labels into words of the user's language.</summary>
public sealed class Wording
{
    private readonly Stage stage = Stage.Current;

    /// <summary>
    /// The function that translates a key. By default, <see cref="Untranslated"/>. Setting another function translates all labels
    /// again.
    /// </summary>
    public Func<string, string> Translate
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = Untranslated;

    /// <summary>
    /// Returns the part of the key after the first "|", such as "Close" for "menu|Close". A key without "|" is returned
    /// unchanged.
    /// </summary>
    public static string Untranslated(string key) => key[(key.IndexOf('|') + 1)..];

    /// <summary>Translates every label that has a key, even if it is inactive. Call this when the language has changed.</summary>
    public void Refresh()
    {
        foreach (var label in stage.Scenes.FindAll<Text>(includeInactive: true))
            label.Translate();
    }
}
