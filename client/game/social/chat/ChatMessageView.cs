namespace Tessary.Client.Game.Social.Chat;

/// <summary>A chat message with the name and the portrait of its author.</summary>
public sealed class ChatMessageView : Component
{
    [Wired] private readonly Text nameText = null!, messageText = null!;
    [Wired] private readonly Image portraitImage = null!;

    public void SetData(string message, string playerName, Color nameColor)
    {
        nameText.Text = playerName;
        nameText.Color = nameColor;
        messageText.Text = message.Replace("&quot;", "\"");
    }

    public void SetPortrait(Sprite? portrait) => portraitImage.Sprite = portrait;
}
