using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

public interface IChatUser
{
    long Id { get; }

    string Name { get; }

    /// <summary>What the server tells of the user. The chat itself only reads the name.</summary>
    JsonObject Metadata { get; }
}
