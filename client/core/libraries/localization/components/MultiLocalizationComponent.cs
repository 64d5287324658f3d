/*
 * Looks up the text of each entry in the current LocalizationService by key and plural count, and
 * lets the entry write it to its label.
 */
namespace Tessary.Client.Core.Libraries.Localization.Components;

/// <summary>Translates the texts of several labels, at the start and after every change of language.</summary>
public abstract class MultiLocalizationComponent<TEntry> : Component, ILocalizedComponent where TEntry : TextEntry
{
    public List<TEntry> Entries { get; set; } = [];

    public void UpdateComponent()
    {
        foreach (var (index, entry) in Entries.Index())
        {
            // An entry without a label is logged and skipped, so the entries after it are still
            // translated.
            if (entry.IsTextSet())
                entry.SetText(LocalizationService.Instance.GetText(entry.Key, entry.PluralCount));
            else
                ReportMissingLabel(index + 1);
        }
    }

    protected override void OnStart() => UpdateComponent();

    /// <summary>
    /// The number counts from 1, so the entry at index 0 is reported as entry 1.
    /// </summary>
    private void ReportMissingLabel(int number) => CoreLogger.Error(
        LocalizationLoggerTags.Localization_Component,
        $"Please assign text to multi text component: {Node.Name} entry: {number}",
        this);
}
