namespace Tessary.Client.Game.Social.Mail;

/// <summary>Conversations in the order in which they are shown.</summary>
public sealed class MessagesMailbox
{
    private List<Conversation> conversations = [];

    public int Count => conversations.Count;

    public IReadOnlyList<Conversation> GetAllConversations() => conversations;

    public Conversation? GetConversation(int id) => conversations.Find(conversation => conversation.Id == id);

    public int GetIndexOfConversation(int id) => conversations.FindIndex(conversation => conversation.Id == id);

    public void SetConversations(IEnumerable<Conversation> newConversations) => conversations = [.. newConversations];

    public void AddConversation(Conversation conversation) => conversations.Add(conversation);

    public void RemoveConversation(int id) => conversations.RemoveAll(conversation => conversation.Id == id);
}
