/*
 * Defines the non-modal dialogs for interstitials, which are all opened with an ICrmInterstitial.
 * The first two belong to the group DYNAMIC_CRM_SCREENS, the others name no group, and each window
 * has a counterpart whose name ends in "_content".
 */
using Tessary.Client.Game.Shop.Marketing;
using static Tessary.Client.Engine.Ui.Dialogs.DialogGroup;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<ICrmInterstitial> CrmInterstitialScreen =
        Dialog<ICrmInterstitial>.CreateNonModal("CrmInterstitialScreen_defaultScreen", DYNAMIC_CRM_SCREENS);
    public static readonly Dialog<ICrmInterstitial> CrmInterstitialScreenContent =
        Dialog<ICrmInterstitial>.CreateNonModal("CrmInterstitialScreen_defaultScreen_content", DYNAMIC_CRM_SCREENS);
    public static readonly Dialog<ICrmInterstitial> CrmInterstitial = Dialog<ICrmInterstitial>.CreateNonModal("CRMInterstitial");
    public static readonly Dialog<ICrmInterstitial> CrmInterstitialContent =
        Dialog<ICrmInterstitial>.CreateNonModal("CRMInterstitial_content");
}
