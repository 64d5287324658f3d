/*
 * Asks for newsletter consent in a dialog, next to the character of a quest giver. Confirm passes
 * the toggle's state to the opt-in command and then closes the dialog.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Services.Privacy;

public sealed class SubscribeNewsletterContent : AbstractContentWithCharacterMediator
{
    [Wired] private readonly string questGiverId = "";
    [Wired] private readonly Toggle consent = null!;

    [Inject] private readonly SetPlayerProfileEmailOptInCommand optIn = null!;

    protected override void ShowCharacter() =>
        CharacterView.ShowCharacterInDialog(questGiverId, CharacterAlignment.Left, true, ParentMediator!.DialogData);

    [Callable]
    private void Confirm()
    {
        // An unticked toggle is sent too, as false.
        optIn.Execute(consent.IsOn);
        Close();
    }
}
