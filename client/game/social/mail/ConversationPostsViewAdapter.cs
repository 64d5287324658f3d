using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Others' posts have the first template, the player's own the second.</summary>
public sealed class ConversationPostsViewAdapter(
    IReadOnlyList<Template> templates, IEnumerable<IMessagePost> posts, int ownPlayerId, IPortraitAssetProvider portraits,
    Func<string, float> measureHeight, Action<IMessagePost, ConversationPostView> onPortraitClicked,
    Action<IMessagePost, ConversationPostView> onPostClicked)
    : AbstractTemplatesBasedViewAdapter<IMessagePost, ConversationPostView>(templates, posts)
{
    public override int GetViewTypeAtPosition(int itemIndex) => Data[itemIndex].Author.Id == ownPlayerId ? 1 : 0;

    public override float GetHeightForViewAtPosition(int itemIndex)
    {
        var post = Data[itemIndex];
        return post.LayoutHeight ??= Math.Max(base.GetHeightForViewAtPosition(itemIndex), measureHeight(post.Post));
    }

    protected override void SetViewData(ConversationPostView view, IMessagePost data)
    {
        if (data.LayoutHeight is { } height)
            view.Node.SetSize(Axis.Vertical, height);
        view.Setup(data, portraits.GetPlayerPortrait(data.Author.Avatar), onPortraitClicked, onPostClicked);
    }

    protected override bool HasViewTypeChangedAtAnyPosition(
        IReadOnlyList<IMessagePost> newData, IReadOnlyList<IMessagePost> oldData) =>
        newData.Zip(oldData).Any(pair => pair.First.PostId != pair.Second.PostId);
}
