/*
 * Takes the title of a shop window from the active event's configuration, and fires a signal when
 * the window closes. Subclasses choose the title.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events.Shop;

/// <summary>A shop window of the running event. The event's configuration contains the title of the window.</summary>
public abstract class AbstractCurrencyEventDialogMediator : AbstractWindowMediator
{
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly CurrencyEventShopClosedSignal.Trigger shopClosed = null!;

    public override void Close()
    {
        // The base class closes the window first, so listeners of the signal run after that call.
        base.Close();
        shopClosed.Fire();
    }

    protected override void SetupDialog()
    {
        base.SetupDialog();
        SetWindowTitle(GetCurrencyWindowTitle(currencyEvent.GetActiveEventConfig()));
    }

    /// <summary>
    /// The configuration can be null, so implementations need a title of their own for that case.
    /// </summary>
    protected abstract string GetCurrencyWindowTitle(CurrencyEventConfig? config);
}

public sealed class CurrencyEventShopDialogMediator : AbstractCurrencyEventDialogMediator
{
    /// <summary>
    /// The translated title is used if either the configuration or its header text is null. An
    /// empty header text is kept.
    /// </summary>
    protected override string GetCurrencyWindowTitle(CurrencyEventConfig? config) =>
        config?.PaymentHeaderText ?? this._("MOBILE_31|Shop");
}
