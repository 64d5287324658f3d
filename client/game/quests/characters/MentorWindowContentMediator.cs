using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>The mentor with a speech bubble; a tap anywhere closes the window.</summary>
public sealed class MentorWindowContentMediator : AbstractContent<MentorWindowParameter>
{
    [Wired] private readonly Animator tapToContinue = null!;

    [Inject] private readonly ICharacterView characterView = null!;

    private MentorWindowParameter? parameter;

    protected override void UpdateUIWithData(MentorWindowParameter data)
    {
        parameter = data;
        ShowCharacter();
    }

    [Inject]
    private void Listen(DialogClosedSignal closed, DialogOpenedSignal opened) =>
        CharacterInWindow.Follow(this, opened, closed, ShowCharacter, characterView, () => parameter?.OnClose?.Invoke());

    private void ShowCharacter()
    {
        tapToContinue.Node.SetActive(true);
        tapToContinue.SetTrigger("FadeIn");
        characterView.ShowMentorInDialog(CharacterAlignment.Left, true, ParentMediator!.DialogData);
        if (parameter?.SpeechBubbleParameters is { GetText.Length: > 0 } speech)
            characterView.ShowBubble(speech);
    }
}
