namespace Tessary.Client.Core.Accounts;

/// <summary>
/// Shows a message from the character who guides the player through the game. The action runs when the player closes the message.
/// </summary>
public sealed class TellPlayerCommand : Command<string, Action?>
{
    public void Execute(string text) => Execute(text, null);
}
