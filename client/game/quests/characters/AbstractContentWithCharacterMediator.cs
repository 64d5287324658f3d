/*
 * Base for window contents with a character. Subclasses choose the character in ShowCharacter,
 * which runs at setup and again whenever CharacterInWindow sees this content's window opened, so
 * it must tolerate repeated calls.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>Shows a large picture of a character beside the window.</summary>
public abstract class AbstractContentWithCharacterMediator : AbstractContent
{
    [field: Inject]
    protected ICharacterView CharacterView { get; private set; } = null!;

    protected override void SetupUI() => ShowCharacter();

    protected abstract void ShowCharacter();

    [Inject]
    private void Listen(DialogOpenedSignal opened, DialogClosedSignal closed) =>
        CharacterInWindow.Follow(this, opened, closed, () => ShowCharacter(), CharacterView);
}
