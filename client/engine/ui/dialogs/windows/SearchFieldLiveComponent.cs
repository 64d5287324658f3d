namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>Reports every keystroke.</summary>
public sealed class SearchFieldLiveComponent : AbstractSearchFieldComponent
{
    protected override void OnWake() => SearchField.ValueChanged += _ => NotifySearchChanged();
}
