using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessageRecipientListAdapter(Template template, Func<bool> isSelectable, Action<string> action)
    : AbstractTemplateBasedViewAdapter<string, MessageRecipientView>(template, null)
{
    protected override void SetViewData(MessageRecipientView view, string data) => view.SetData(data, isSelectable(), action);
}

/// <summary>Lets the player choose a message's recipients: fellowship members from a list, and other players by name.</summary>
public sealed class MessageAddRecipientContentMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview chosenList = null!, fellowsList = null!;
    [Wired] private readonly Template chosenTemplate = null!, fellowTemplate = null!;
    [Wired] private readonly Node noFellowship = null!;
    [Wired] private readonly ButtonComponent removeAllButton = null!, cancelButton = null!, confirmButton = null!;
    [Wired] private readonly ButtonComponent searchButton = null!;
    [Wired] private readonly Text countText = null!;
    [Wired] private readonly InputField searchInput = null!;

    [Inject] private readonly IMessageDraftDataProvider draft = null!;
    [Inject] private readonly IMessageDraftManipulator manipulator = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly SearchPlayerByNameCommand searchPlayer = null!;

    private MessageRecipientListAdapter? chosen, fellows;

    protected override void SetupUI()
    {
        manipulator.CreateRecipientsBackup();
        chosen = new MessageRecipientListAdapter(chosenTemplate, () => true, manipulator.RemoveRecipient);
        chosenList.SetAdapter(chosen);
        fellows = new MessageRecipientListAdapter(fellowTemplate, draft.CanAddMoreRecipients, manipulator.AddRecipient);
        fellowsList.SetAdapter(fellows);
        noFellowship.SetActive(!ownGuild.IsInGuild);
        removeAllButton.OverwriteOnClickListener(manipulator.RemoveAllRecipients);
        confirmButton.OverwriteOnClickListener(() =>
        {
            manipulator.ApplyRecipientChanges();
            Close();
        });
        cancelButton.OverwriteOnClickListener(AskToCancel);
        searchButton.OverwriteOnClickListener(Search);
        searchInput.ValueChanged += _ => UpdateSearchButton();
        UpdateView();
    }

    private void UpdateView()
    {
        var names = draft.GetRecipients();
        chosen?.UpdateData(names);
        fellows?.UpdateData(
            ownGuild.GetGuildMembers().Select(member => member.Name ?? "").Where(name => name != ownPlayer.Username)
                .Except(names));
        countText.Text = this._(
            "MOBILE_MESSAGES|{0}/{1} Recipients", names.Count.ToString(), MessagesConstants.MAX_RECIPIENTS.ToString());
        removeAllButton.Node.SetActive(names.Count > 0);
        UpdateSearchButton();
    }

    private void UpdateSearchButton() => searchButton.SetButtonActive(!string.IsNullOrWhiteSpace(searchInput.Text));

    private void Search()
    {
        var name = searchInput.Text.Trim();
        if (name == "")
            return;
        if (name.Equals(ownPlayer.Username, StringComparison.OrdinalIgnoreCase))
        {
            openDialog.Execute(DialogConstants.GenericErrorPopup, new CannotAddYourselfErrorPopupConfiguration());
            return;
        }

        searchButton.DeactivateButton();
        searchPlayer.Execute(name);
    }

    private void AskToCancel()
    {
        if (!draft.HasRecipientChanges())
        {
            Cancel();
            return;
        }

        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam
                .Create(
                    this._("MOBILE_MESSAGES|Discard Changes"),
                    this._("MOBILE_MESSAGES|Are you sure you want to discard your changes?"))
                .SetOnConfirm(this._("Yes"), Cancel)
                .SetOnCancel(this._("No"), null));
    }

    private void Cancel()
    {
        manipulator.DiscardRecipientChanges();
        Close();
    }

    [Inject]
    private void Listen(
        MessageDraftModelUpdatedSignal draftUpdated, PlayerSearchSuccessSignal found, PlayerSearchFailedSignal notFound)
    {
        Subscribe(draftUpdated, UpdateView);
        Subscribe(found, name =>
        {
            searchInput.Text = "";
            searchInput.Select();

            // The player may have typed the name of a fellowship member in a different case.
            manipulator.AddRecipient(ownGuild.GetGuildMember(name)?.Name ?? name);
        });
        Subscribe(notFound, name =>
        {
            UpdateSearchButton();
            openDialog.Execute(DialogConstants.GenericErrorPopup, new PlayerNotFoundErrorPopupConfiguration(name));
        });
    }
}
