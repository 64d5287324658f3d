namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>A search field that updates the results while the player types.</summary>
public sealed class SearchFieldLiveComponent : AbstractSearchFieldComponent
{
    protected override void OnWake() => SearchField.ValueChanged += _ => NotifySearchChanged();
}
