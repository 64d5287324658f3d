namespace Tessary.Client.Game.Social.Chat;

/// <summary>Parts the messages of one day from those before.</summary>
public sealed class ChatDividerView : Component
{
    [Wired] private readonly Text titleText = null!;

    public void SetText(string value) => titleText.Text = value;
}
