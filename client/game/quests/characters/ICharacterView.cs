using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Quests.Characters;

/// <summary>The one large figure that stands beside windows. Whoever shows it hides it again.</summary>
public interface ICharacterView
{
    void ShowCharacter(string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, int sortOrder);

    void ShowCharacter(IQuest quest, CharacterAlignment alignment, bool showBlackBackground, int sortOrder);

    /// <summary>Just above the window.</summary>
    void ShowCharacterInDialog(
        string? questGiverId, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <inheritdoc cref="ShowCharacterInDialog(string, CharacterAlignment, bool, OpenedDialogData)"/>
    void ShowCharacterInDialog(
        Sprite? questGiverSprite, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <inheritdoc cref="ShowCharacterInDialog(string, CharacterAlignment, bool, OpenedDialogData)"/>
    void ShowCharacterInDialog(IQuest quest, CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <summary>The mentor of the player's people.</summary>
    void ShowMentorInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    void ShowGeneralInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    void ShowWorkerInDialog(CharacterAlignment alignment, bool showBlackBackground, OpenedDialogData dialogData);

    /// <summary>Beside the figure that is shown.</summary>
    void ShowBubble(ISpeechBubbleParameters speechBubbleParameters);

    void HideCharacter();
}
