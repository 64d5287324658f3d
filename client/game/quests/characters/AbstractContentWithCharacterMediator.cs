using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>A content beside whose window a figure stands, for as long as no other window takes its place.</summary>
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
