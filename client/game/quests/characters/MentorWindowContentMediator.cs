/*
 * Carries the mentor's text into a window and shows the mentor figure there. UpdateUIWithData
 * stores the parameter before it calls ShowCharacter, which reads it for the bubble.
 * CharacterInWindow.Follow receives the same method, the dialog signals and a callback for
 * OnClose.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>What the mentor says, and an action that runs when the window closes.</summary>
public sealed record MentorWindowParameter(ISpeechBubbleParameters? SpeechBubbleParameters, Action? OnClose = null)
{
    private static readonly Vector2 DefaultOffset = new(0, -170);

    public static MentorWindowParameter Saying(string text, Action? onClose = null) =>
        new(new SpeechBubbleOffsetParameters(text, DefaultOffset), onClose);
}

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

    /// <summary>
    /// The callback reads the parameter when it runs, not when it is registered, so it uses the
    /// OnClose of the latest data.
    /// </summary>
    [Inject]
    private void Listen(DialogClosedSignal closed, DialogOpenedSignal opened) =>
        CharacterInWindow.Follow(this, opened, closed, ShowCharacter, characterView, () => parameter?.OnClose?.Invoke());

    private void ShowCharacter()
    {
        tapToContinue.Node.SetActive(true);
        tapToContinue.SetTrigger("FadeIn");
        characterView.ShowMentorInDialog(CharacterAlignment.Left, true, ParentMediator!.DialogData);
        // Without a bubble or with an empty text, the mentor appears alone.
        if (parameter?.SpeechBubbleParameters is { GetText.Length: > 0 } speech)
            characterView.ShowBubble(speech);
    }
}
