namespace Tessary.Client.Core.Accounts;

/// <summary>
/// Whoever guides the player through the game says a word to them. The second is what follows when they have read it.
/// </summary>
public sealed class TellPlayerCommand : Command<string, Action?>
{
    public void Execute(string text) => Execute(text, null);
}
