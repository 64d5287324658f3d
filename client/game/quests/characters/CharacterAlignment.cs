namespace Tessary.Client.Game.Quests.Characters;

/// <summary>The side of the screen on which a figure stands.</summary>
public enum CharacterAlignment
{
    Left,
    Right,
}
