using System.Text.Json.Nodes;

namespace Tessary.World.Push;

/// <summary>A frame that is sent to or from a plug-in of the push channel, such as the chat.</summary>
internal sealed record PluginFrame(string Plugin, string Method, string Topic, JsonObject Body)
{
    public const string PluginHeader = "X-SocketServer-Plugin", MethodHeader = "X-SocketServer-Method",
        TopicHeader = "X-SocketServer-Topic";

    /// <summary>The id of the chat message that the frame brings. Null for all other frames.</summary>
    public string? Id { get; init; }
}
