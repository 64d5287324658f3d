namespace Tessary.Client.Core.Libraries.Localization.Components;

/// <summary>One text of a <see cref="MultiLocalizationComponent{TEntry}"/>.</summary>
public abstract class TextEntry
{
    public string Key { get; set; } = "";

    public int PluralCount { get; set; }

    public abstract string GetName();

    /// <summary>Whether there is a label to write to.</summary>
    public abstract bool IsTextSet();

    public abstract void SetText(string text);
}
