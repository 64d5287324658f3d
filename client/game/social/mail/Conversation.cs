using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

public enum ConversationType
{
    GROUP,
    FELLOWSHIP,
    SYSTEM,
    ONE_TO_ONE,
}

/// <summary>Posts under one subject. While <see cref="IsLoading"/> is true, the client does not have the latest posts.</summary>
public interface IConversation
{
    int Id { get; }

    string Subject { get; }

    IBasePlayer? Initiator { get; }

    MessageStatus Status { get; }

    /// <summary>The posts, oldest first.</summary>
    IReadOnlyList<IMessagePost> Posts { get; }

    /// <summary>Null unless the conversation belongs to a fellowship.</summary>
    GuildBanner? FellowshipBanner { get; }

    /// <inheritdoc cref="FellowshipBanner"/>
    string? FellowshipName { get; }

    /// <summary>The other participant in a conversation between two players. Null for all other conversations.</summary>
    IBasePlayer? OtherPlayer { get; }

    bool IsUpToDate { get; }

    bool IsLoading { get; }

    /// <summary>Whether the content has been requested, but has not arrived yet.</summary>
    bool IsWaitingForResponse { get; }

    /// <summary>The time of the last change in the loaded content, in UTC.</summary>
    DateTime UpdatedTimestamp { get; }

    ConversationType Type { get; }

    bool IsStartedByThisPlayer { get; }

    IMessagePost? GetLastPost();

    /// <summary>The names of all players in the conversation. The name of the player who started it is last.</summary>
    List<string> GetConversationParticipants();
}

public sealed class Conversation(int id) : IConversation
{
    private List<IMessagePost> posts = [];
    private List<string> recipients = [];

    public int Id => id;

    public string Subject { get; private set; } = "";

    public IBasePlayer? Initiator { get; private set; }

    public MessageStatus Status { get; set; }

    public IReadOnlyList<IMessagePost> Posts => posts;

    public GuildBanner? FellowshipBanner { get; private set; }

    public string? FellowshipName { get; private set; }

    public IBasePlayer? OtherPlayer { get; private set; }

    public bool IsUpToDate => UpdatedTimestamp >= ServerTimestamp;

    public bool IsLoading => IsWaitingForResponse || !IsUpToDate;

    public bool IsWaitingForResponse { get; set; }

    public DateTime UpdatedTimestamp { get; private set; } = DateTime.MinValue;

    /// <summary>The time of the last change that the server has reported, in UTC.</summary>
    public DateTime ServerTimestamp { get; set; } = DateTime.MaxValue;

    public ConversationType Type { get; private set; }

    public bool IsStartedByThisPlayer { get; private set; }

    public IMessagePost? GetLastPost() => posts.Count == 0 ? null : posts[^1];

    public List<string> GetConversationParticipants() =>
        Initiator is { Id: > 0, Name: { } name } ? [.. recipients, name] : [.. recipients];

    public void AddPost(MessagePostVO vo) => posts.Add(new MessagePost(id, vo));

    public void UpdateFromServer(MessageVO vo, IOwnPlayerModelDataProvider ownPlayer)
    {
        Subject = vo.subject ?? "";
        recipients = vo.recipients ?? [];
        Initiator = new BasePlayer(vo.initiator);
        Status = StatusOf(vo.status);
        Type = vo switch
        {
            SystemMessageVO => ConversationType.SYSTEM,
            GuildMessageVO => ConversationType.FELLOWSHIP,
            { recipients: [_] } => ConversationType.ONE_TO_ONE,
            _ => ConversationType.GROUP,
        };
        posts =
        [
            .. (vo.posts ?? []).Select(post => new MessagePost(id, post)).OrderBy(post => post.CreatedAt)
                .ThenBy(post => post.Author.Id),
        ];
        FellowshipBanner = vo is GuildMessageVO { guild.banner: { } banner } ? new GuildBanner(banner) : null;
        FellowshipName = (vo as GuildMessageVO)?.guild?.name;
        OtherPlayer = Type == ConversationType.ONE_TO_ONE ? FindOtherPlayer(ownPlayer) : null;
        IsStartedByThisPlayer = Initiator.Id == ownPlayer.Id;
        UpdatedTimestamp = ServerTimestamp = vo.updatedAt.ConvertFromServerTimeStamp();
    }

    private static MessageStatus StatusOf(string? status)
    {
        if (status is not ("new" or "read"))
            ErrorTracking.RecordException("NotRecognizedMessageStatus", "Status: " + status);
        return status == "read" ? MessageStatus.READ : MessageStatus.NEW;
    }

    // Looks for a post by the other player, because it contains the player's id and portrait. The recipients are only names.
    private IBasePlayer? FindOtherPlayer(IOwnPlayerModelDataProvider ownPlayer) => Initiator!.Name != ownPlayer.Username
        ? Initiator
        : posts.FindLast(post => post.Author.Name != Initiator.Name)?.Author
            ?? new BasePlayer(-1, recipients[0], Race.None, "");
}
