namespace Tessary.Client.Game.Social.Mail;

/// <summary>
/// A row with a player's name. A click adds the player to a message's recipients, or removes the player from them.
/// </summary>
public sealed class MessageRecipientView : Component
{
    [Wired] private readonly Text nameText = null!;
    [Wired] private readonly Button button = null!;

    public void SetData(string name, bool isSelectable, Action<string> action)
    {
        nameText.Text = name;
        button.Interactable = isSelectable;
        button.RemoveAllListeners();
        button.Clicked += () => action(name);
    }
}
