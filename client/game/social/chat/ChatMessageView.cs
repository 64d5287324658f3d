namespace Tessary.Client.Game.Social.Chat;

/// <summary>A line with its author, below a divider if it is the first of its day.</summary>
public sealed class ChatMessageView : Component
{
    [Wired] private readonly Text nameText = null!, messageText = null!, dividerText = null!;
    [Wired] private readonly Image portraitImage = null!;
    [Wired] private readonly Node divider = null!;

    public void SetData(string message, string playerName, Color nameColor, Sprite? portrait, string? dividerTitle)
    {
        (nameText.Text, nameText.Color) = (playerName, nameColor);
        messageText.Text = message.Replace("&quot;", "\"");
        portraitImage.Sprite = portrait;
        divider.SetActive(dividerTitle is not null);
        dividerText.Text = dividerTitle ?? "";
    }
}
