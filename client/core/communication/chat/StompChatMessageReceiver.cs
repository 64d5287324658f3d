/*
 * Routes each frame by its method header: the payload is parsed, the director updates its state,
 * and then the service's listener is told where the event concerns the player or the channel list.
 * A chat message whose sender the director does not know yet is held while the sender's metadata
 * is requested, and is delivered when that reply arrives. ChatService calls ParseMessage for
 * incoming frames and Clear when it is disposed.
 */
using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Core.Communication.Chat;

/// <summary>Reads the chat server's STOMP messages, and updates the <see cref="ChatDirector"/>.</summary>
internal sealed class StompChatMessageReceiver(ChatService service, ChatDirector director)
{
    /// <summary>Chat messages that wait until their sender is known, in order of arrival.</summary>
    private readonly List<OutgoingMessageHolder> held = [];

    public void ParseMessage(IStompMessage frame)
    {
        var method = frame[AStompChatMessageRequest.MethodHeader];
        var channel = frame[AStompChatMessageRequest.TopicHeader];
        if (method is null)
        {
            APayloadReceived.LogError($"ParseMessageCommand. No method header found in {frame}");
        }
        else if (method == "connected")
        {
            // Handled before the channel check, because this event needs no topic header. The
            // director goes first, so that the callbacks pass on the new channel list and player.
            director.HandleConnectedResponse(new(frame.Body));
            service.Callbacks?.OnChatConnected(director.GetAllChannelsNames());
            service.Callbacks?.OnPlayerUpdated(director.Player);
        }
        else if (channel is null)
        {
            APayloadReceived.LogError($"Channel Name not found when processing incoming message: {frame}");
        }
        else
        {
            Receive(method, channel, frame);
        }
    }

    /// <summary>
    /// Drops the waiting messages, so that none is delivered after the service is subscribed again.
    /// </summary>
    public void Clear() => held.Clear();

    private void Receive(string method, string channel, IStompMessage frame)
    {
        // A method without a case here is ignored.
        switch (method)
        {
            case "send":
                Deliver(channel, new(frame.Body, frame[AStompChatMessageRequest.UuidHeader] ?? ""));
                break;
            case "get-user-metadata":
                var user = director.HandleGetUserMetadataResponse(channel, new(frame.Body));
                // FindAll returns a separate list, so removing from held inside the loop does not
                // disturb the enumeration. Each message goes to the channel it was held for.
                foreach (var waiting in held.FindAll(each => each.Payload.UserId == user.Id))
                {
                    held.Remove(waiting);
                    director.HandleSendMessageResponse(waiting.Channel, waiting.Payload);
                }

                break;
            case "update":
                director.HandleUpdateMessageResponse(channel, new(frame.Body));
                break;
            case "who":
                director.HandleWhoCommandResponse(channel, new(frame.Body));
                break;
            case "get-history":
                director.HandleGetHistoryResponse(channel, new(frame.Body));
                break;
            case "user-joined":
                director.HandleUserJoinedResponse(channel, new(frame.Body));
                break;
            // The guard does the work: the director handles the event for every "user-left" frame,
            // and the channel is removed and reported only if it returns true.
            case "user-left" when director.HandleUserLeftResponse(channel, new(frame.Body)):
                director.RemoveChannel(channel);
                service.Callbacks?.OnChannelLeft(channel);
                break;
            case "joined-channel":
                director.HandleJoinedChannelResponse(channel, new(frame.Body));
                service.Callbacks?.OnChannelJoined(channel);
                break;
            case "update-channel-metadata":
                director.HandleUpdateChannelResponse(channel, new(frame.Body));
                break;
            case "update-user-metadata":
                director.HandleUpdateUserResponse(new(frame.Body));
                service.Callbacks?.OnPlayerUpdated(director.Player);
                break;
            case "update-other-user-metadata":
                director.HandleUpdateOtherUserResponse(channel, new(frame.Body));
                break;
        }
    }

    private void Deliver(string channel, MessagePayload payload)
    {
        // With two messages from an unknown user 7, both are held and two requests are sent; the
        // first reply for user 7 delivers both. A held message leaves the list only through such a
        // reply or through Clear.
        if (director.TryGetChannelUser(channel, payload.UserId) is not null)
        {
            director.HandleSendMessageResponse(channel, payload);
            return;
        }

        service.RequestUserMetadata(channel, payload.UserId);
        held.Add(new(channel, payload));
    }

    private sealed record OutgoingMessageHolder(string Channel, MessagePayload Payload);
}
