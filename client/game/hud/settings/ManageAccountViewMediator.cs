using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Services.Consent;
using Tessary.Client.Game.Services.Support;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>Buttons for managing the player's account.</summary>
public sealed class ManageAccountViewMediator : SceneObjectWithSignalSubscriber
{
    [Wired]
    private readonly Button chooseName = null!, changeEmail = null!, dataUsage = null!, logout = null!, deleteAccount = null!;

    [Wired] private readonly ButtonComponent personalisedAds = null!;

    [Inject] private readonly IAccountModelDataProvider account = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    public Action? LogoutAction { get; set; }

    [Inject]
    private void Initialize(
        IMarketModelDataProvider markets,
        IConsentManagementDataProvider consent,
        IVideoAdDataProvider videoAds,
        OpenPrivacyWebPageCommand openPrivacyPage,
        OpenConsentManagementLayerCommand openConsent,
        PrivacyUrlReceivedSignal privacyUrlReceived,
        AccountUserRegisteredSignal registered,
        PlayerModelUpdatedSignal playerUpdated)
    {
        chooseName.Clicked += () => openDialog.Execute(DialogConstants.CreateUsername);
        changeEmail.Clicked += () => openDialog.Execute(DialogConstants.ChangeEmail);
        dataUsage.Clicked += openPrivacyPage.Execute;
        logout.Clicked += OnLogoutClicked;
        personalisedAds.AddOnClickListener(openConsent.Execute);
        deleteAccount.Clicked += () =>
        {
            if (account.IsGuest())
                openPrivacyPage.Execute();
            else
                WebviewUtil.OpenUrlExternal(markets.GetSelectedMarket().AccountDeletionUri);
        };

        deleteAccount.Node.SetActive(BuildDefines.IsIOS);
        personalisedAds.Node.SetActive(consent.IsConsentManagementFeatureFlagActive());
        personalisedAds.SetButtonActive(videoAds.ShouldShowVideoAdFeature());
        Subscribe(privacyUrlReceived, url => WebviewUtil.OpenUrl(
            new WebviewUrlParam(url) { FallbackUrl = markets.GetSelectedMarket().PrivacyPolicyUri }));
        Subscribe(registered, UpdateButtons);
        Subscribe(playerUpdated, UpdateButtons);
        UpdateButtons();
    }

    private void UpdateButtons()
    {
        chooseName.Node.SetActive(player.IsNameChangeable);
        changeEmail.Node.SetActive(account.CanChangeMail());
    }

    private void OnLogoutClicked()
    {
        if (!account.CanRegister())
        {
            LogoutAction?.Invoke();
            return;
        }

        openDialog.Execute(
            DialogConstants.LogoutConfirmationPopup,
            ConfirmationPopupParam
                .Create(this._("MOBILE_30|Warning"), this._("MOBILE_30|If you continue you will lose all your progress."))
                .SetOnConfirm(this._("Continue"), LogoutAction));
    }
}
