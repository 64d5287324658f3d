namespace Tessary.Platform.Ui;

/// <summary>The stage's service that turns the <see cref="Text.Key"/> of labels into words of the user's language.</summary>
public sealed class Wording
{
    private readonly Stage stage = Stage.Current;

    /// <summary>From a key to its words; until set, <see cref="Untranslated"/>. Setting it refreshes all labels.</summary>
    public Func<string, string> Translate
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = Untranslated;

    /// <summary>What follows the first bar of a key such as "menu|Close", or the whole of a key without one.</summary>
    public static string Untranslated(string key) => key[(key.IndexOf('|') + 1)..];

    /// <summary>Has every label with a key ask again, inactive ones too; for when the language has changed.</summary>
    public void Refresh()
    {
        foreach (var label in stage.Scenes.FindAll<Text>(includeInactive: true))
            label.Translate();
    }
}
