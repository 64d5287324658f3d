/*
 * Defines the non-modal CRM dialogs, each as a window and a matching content entry. They are typed
 * as object, so the compiler does not check the data passed in; callers must pass the type named
 * beside each entry.
 */
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<object> CrmInterstitialScreen =
        Dialog<object>.CreateNonModal("CrmInterstitialScreen_defaultScreen", DYNAMIC_CRM_SCREENS); // ICrmInterstitial
    public static readonly Dialog<object> CrmInterstitialScreenContent =
        Dialog<object>.CreateNonModal("CrmInterstitialScreen_defaultScreen_content", DYNAMIC_CRM_SCREENS); // ICrmInterstitial
    public static readonly Dialog<object> CrmInterstitial = Dialog<object>.CreateNonModal("CRMInterstitial"); // ICrmInterstitial
    public static readonly Dialog<object> CrmInterstitialContent =
        Dialog<object>.CreateNonModal("CRMInterstitial_content"); // ICrmInterstitial
}
