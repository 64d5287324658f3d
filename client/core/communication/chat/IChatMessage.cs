using System.Text.Json.Nodes;

namespace Tessary.Client.Core.Communication.Chat;

public interface IChatMessage
{
    string Uuid { get; }

    long UserId { get; }

    string Text { get; }

    /// <summary>In milliseconds since 1970.</summary>
    long CreatedAt { get; }

    /// <summary>What the sender's client attached, or null.</summary>
    JsonObject? CustomGameData { get; }
}
