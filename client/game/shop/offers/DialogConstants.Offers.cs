/*
 * Defines two non-modal dialogs for the in-game shop, opened without typed data.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog InGameOffers = Dialog.CreateNonModal("InGameShop");
    public static readonly Dialog InGameOffersContent = Dialog.CreateNonModal("InGameShop_content");
}
