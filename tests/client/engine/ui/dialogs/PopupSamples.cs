using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

internal static class PopupSamples
{
    [Sample]
    public static ErrorPopupConfiguration Error() => new();

    [Sample]
    public static TimeOutError TimeOut() => new(null);

    [Sample]
    public static PremiumConfirmationParams Price() => new(120, null, () => { });

    [Sample]
    public static ConfirmationPopupParam Question() =>
        new("Sell building", "Do you really want to sell this workshop? You get back a quarter of what it cost.");
}
