using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Lists posts. The first template is for the posts of other players, and the second for the player's own.</summary>
public sealed class ConversationPostsViewAdapter(
    IReadOnlyList<Template> templates, IEnumerable<IMessagePost> posts, IOwnPlayerModelDataProvider ownPlayer,
    IPortraitAssetProvider portraits, Func<string, float> measureHeight,
    Action<IMessagePost, ConversationPostView> onPortraitClicked,
    Action<IMessagePost, ConversationPostView> onPostClicked)
    : AbstractTemplatesBasedViewAdapter<IMessagePost, ConversationPostView>(templates, posts)
{
    public override int GetViewTypeAtPosition(int itemIndex) => Data[itemIndex].Author.Id == ownPlayer.Id ? 1 : 0;

    public override float GetHeightForViewAtPosition(int itemIndex)
    {
        var post = Data[itemIndex];
        return post.LayoutHeight ??= Math.Max(base.GetHeightForViewAtPosition(itemIndex), measureHeight(post.Post));
    }

    protected override void SetViewData(ConversationPostView view, IMessagePost data)
    {
        if (data.LayoutHeight is { } height)
            view.Node.SetSize(Axis.Vertical, height);

        // Shows the player's current portrait: the server does not send old posts again when the portrait changes.
        var portrait = data.Author.Id == ownPlayer.Id ? ownPlayer.PortraitId : data.Author.Avatar;
        view.Setup(data, portraits.GetPlayerPortrait(portrait), onPortraitClicked, onPostClicked);
    }

    protected override bool HasViewTypeChangedAtAnyPosition(
        IReadOnlyList<IMessagePost> newData, IReadOnlyList<IMessagePost> oldData) =>
        newData.Zip(oldData).Any(pair => pair.First.PostId != pair.Second.PostId);
}
