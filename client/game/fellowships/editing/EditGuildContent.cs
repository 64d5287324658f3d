using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Editing;

/// <summary>Lets the player found a fellowship, or edit their own.</summary>
public sealed class EditGuildContent : AbstractContent
{
    private const int MinNameLength = 4;

    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly ButtonComponent editBannerButton = null!, saveButton = null!;
    [Wired] private readonly RestrictedTextInput nameInput = null!, descriptionInput = null!;
    [Wired] private readonly Toggle invitationToggle = null!, openToggle = null!, applicationToggle = null!, closedToggle = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly CloseDialogTypeCommand closeDialogs = null!;
    [Inject] private readonly FoundGuildCommand found = null!;
    [Inject] private readonly EditGuildCommand edit = null!;
    [Inject] private readonly ResetBannerDraftCommand resetBannerDraft = null!;

    private GuildAcquisition acquisition = GuildAcquisition.Application;
    private bool isRefused;

    protected override void SetupUI()
    {
        resetBannerDraft.Execute();
        var guild = ownGuild.GetUsersGuild();
        saveButton.SetText(this._(guild is null ? "GUILDS|Found" : "GUILDS|Save"));
        acquisition = guild?.GuildAcquisition ?? GuildAcquisition.Application;
        invitationToggle.IsOn = guild?.IsInvitationAllowed ?? true;
        Bind(openToggle, GuildAcquisition.Join);
        Bind(applicationToggle, GuildAcquisition.Application);
        Bind(closedToggle, GuildAcquisition.Closed);

        saveButton.OverwriteOnClickListener(Save);
        editBannerButton.OverwriteOnClickListener(
            () => openDialog.Execute(DialogConstants.GuildBannerEditWindow, ownGuild.GetBannerDraft()));
        banner.SetGuildBanner(ownGuild.GetBannerDraft(), settings);
        nameInput.AddValueChangeListener(CheckName);
        nameInput.SetInput(guild?.Name ?? "");
        CheckName(nameInput.GetInput());
        descriptionInput.SetInput(guild?.Description ?? "");
    }

    [Inject]
    private void Initialize(OwnGuildChangedSignal guildChanged, GuildBannerDraftUpdatedSignal draftUpdated)
    {
        Subscribe(draftUpdated, draft => banner.SetGuildBanner(draft, settings));
        Subscribe(guildChanged, () =>
        {
            if (ownGuild.HasPermission(GuildPermission.CHANGE_GUILD_INFORMATION))
                return;
            closeDialogs.Execute(DialogConstants.GuildBannerEditWindow);
            Close();
        });
    }

    private void Bind(Toggle toggle, GuildAcquisition type) => toggle.InitializeWithListener(() => acquisition == type, isOn =>
    {
        if (isOn)
            acquisition = type;
    });

    private void CheckName(string name) => saveButton.SetButtonActive(name.Trim().Length >= MinNameLength);

    private void Save()
    {
        spinner.Show();
        isRefused = false;
        var parameter = new EditGuildParameter(
            nameInput.GetInput(), descriptionInput.GetInput().Replace('\n', '\r'), ownGuild.GetBannerDraft(), acquisition,
            invitationToggle.IsOn);
        var callback = new BaseRequestCallback(OnAnswered, _ => spinner.Hide());
        Attempt(
            () =>
            {
                if (ownGuild.IsInGuild)
                    edit.Execute(parameter, callback);
                else
                    found.Execute(parameter, callback);
            },
            () => isRefused = true);
    }

    // Also called when the server has refused the request. The form then stays open, so that the player can correct it.
    private void OnAnswered()
    {
        spinner.Hide();
        if (!isRefused)
            Close();
    }
}
