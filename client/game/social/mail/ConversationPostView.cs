using System.Globalization;
namespace Tessary.Client.Game.Social.Mail;

/// <summary>One post of a conversation. The row grows with the text, and is at least as high as its template.</summary>
public sealed class ConversationPostView : Component
{
    [Wired] private readonly Text messageText = null!, authorText = null!, timeText = null!;
    [Wired] private readonly Image portraitImage = null!;
    [Wired] private readonly Button portraitButton = null!, postButton = null!;

    public Node PortraitNode => portraitImage.Node;

    public Node MessageNode => messageText.Node;

    /// <summary>The height that the view needs to show the text at the view's current width.</summary>
    public float MeasureHeight(string text)
    {
        messageText.Text = text;
        return Node.Size.Y - messageText.Node.Size.Y + messageText.PreferredHeight;
    }

    public void Setup(
        IMessagePost post, Sprite? portrait, Action<IMessagePost, ConversationPostView> onPortraitClicked,
        Action<IMessagePost, ConversationPostView> onPostClicked)
    {
        authorText.Text = post.Author.Name is { Length: > 0 } name ? $"{name}:" : "";
        messageText.Text = post.Post;
        timeText.Text = post.CreatedAt.AsLocalDateTime().ToString("g", CultureInfo.CurrentCulture);
        portraitImage.Sprite = portrait;
        portraitButton.RemoveAllListeners();
        portraitButton.Clicked += () => onPortraitClicked(post, this);
        postButton.RemoveAllListeners();
        postButton.Clicked += () => onPostClicked(post, this);
    }
}
