/*
 * Declares the request and response types for mail, badge indicators, notifications and news. A
 * caller creates a request record, and the type argument of its base class gives the response
 * class to expect, or VoidResponse where no payload is declared. Mail is addressed mainly by
 * conversationId, with folder names used for listing. Global notifications have no request of
 * their own and have to be handled whenever they turn up in an answer.
 */
#nullable disable

using Tessary.Api.Records;

namespace Tessary.Api.Services;

// MessageService: the player's mail, grouped into conversations.
public sealed record RequestMessageServiceDeleteMessage(int conversationId) : ServerRequest<VoidResponse>;
/// <summary>
/// page and pageSize are neighbouring ints: page 2 with 10 messages is ("x", 2, 10), and swapping
/// the numbers silently asks for page 10 with 2 messages.
/// </summary>
public sealed record RequestMessageServiceFetchMessages(string folder, int page, int pageSize)
    : ServerRequest<ResponseMessageServiceFetchMessages>;
public sealed class ResponseMessageServiceFetchMessages : ServerResponse<MessageListVO>;
public sealed record RequestMessageServiceGetMessageOverview(string folder)
    : ServerRequest<ResponseMessageServiceGetMessageOverview>;
public sealed class ResponseMessageServiceGetMessageOverview : ServerResponse<MessageMetadataVO>;
public sealed record RequestMessageServiceMarkMessageAsRead(int conversationId)
    : ServerRequest<ResponseMessageServiceMarkMessageAsRead>;
public sealed class ResponseMessageServiceMarkMessageAsRead : ServerResponse<MessageVO>;
/// <summary>
/// The answer is a MessageConversationPostVO, while the two send requests answer with a MessageVO,
/// so a reply needs its own handling.
/// </summary>
public sealed record RequestMessageServiceReplyMessage(int conversationId, string message)
    : ServerRequest<ResponseMessageServiceReplyMessage>;
public sealed class ResponseMessageServiceReplyMessage : ServerResponse<MessageConversationPostVO>;
/// <summary>
/// Identifies the post by messageId and postId, not by the conversationId that the other mail
/// actions use. Both are ints, so their order matters.
/// </summary>
public sealed record RequestMessageServiceReportPlayer(int messageId, int postId, string reason) : ServerRequest<VoidResponse>;
/// <summary>
/// The message comes before the subject because only the subject is optional. Both are strings, so
/// arguments in the order subject, message compile and end up in the wrong fields. With one
/// argument the subject is null.
/// </summary>
public sealed record RequestMessageServiceSendGuildMessage(string message, string subject = null)
    : ServerRequest<ResponseMessageServiceSendGuildMessage>;
public sealed class ResponseMessageServiceSendGuildMessage : ServerResponse<MessageVO>;
/// <summary>
/// recipientNames is a single string even though its name is plural, so a list of names cannot be
/// passed directly.
/// </summary>
public sealed record RequestMessageServiceSendMessage(string recipientNames, string message, string subject = null)
    : ServerRequest<ResponseMessageServiceSendMessage>;
public sealed class ResponseMessageServiceSendMessage : ServerResponse<MessageVO>;

// IndicatorsService: the numbers on badges beside buttons that lead to something new.
public sealed record RequestIndicatorsServiceClearIndicator(string group, string indicator) : ServerRequest<VoidResponse>;
/// <summary>
/// With no argument the list is null, which is a different value from an empty list. Keep the two
/// apart when building the request.
/// </summary>
public sealed record RequestIndicatorsServiceClearIndicators(List<string> indicators = null) : ServerRequest<VoidResponse>;
public sealed record RequestIndicatorsServiceGetIndicators : ServerRequest<VoidResponse>;
/// <summary>
/// The matching request is typed VoidResponse, so this list is not its typed result and needs a
/// handler of its own.
/// </summary>
public sealed class ResponseIndicatorsServiceGetIndicators : ServerResponse<List<IndicatorVO>>;

// NotificationService: in-game notifications.
public sealed record RequestNotificationServiceCleanPendingNotifications(string scope) : ServerRequest<VoidResponse>;
public sealed record RequestNotificationServiceGetAllNotifications
    : ServerRequest<ResponseNotificationServiceGetAllNotifications>;
public sealed class ResponseNotificationServiceGetAllNotifications : ServerResponse<List<AbstractNotificationVO>>;
public sealed record RequestNotificationServiceGetPreviewNotifications
    : ServerRequest<ResponseNotificationServiceGetPreviewNotifications>;
public sealed class ResponseNotificationServiceGetPreviewNotifications : ServerResponse<List<AbstractNotificationVO>>;

// Responses that the server can add to the answer to any request.
public sealed class ResponseNotificationServiceGetGlobalNotifications : ServerResponse<List<GlobalNotificationVO>>;

// NewsService: the news pages.
public sealed record RequestNewsServiceFetchNews : ServerRequest<ResponseNewsServiceFetchNews>;
public sealed class ResponseNewsServiceFetchNews : ServerResponse<List<NewsVO>>;
public sealed record RequestNewsServiceTrackNews(TrackNewsVO trackNewsVO) : ServerRequest<VoidResponse>;
