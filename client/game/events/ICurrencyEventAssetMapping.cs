using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Events;

/// <summary>The windows and objects in which a theme presents its currency event.</summary>
public interface ICurrencyEventAssetMapping
{
    Dialog<ISeasonalEvent>? EventIntro { get; }
}
