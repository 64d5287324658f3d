/*
 * Carries a notification's texts and custom data to the callbacks; omitted arguments become empty,
 * so new() gives a blank notification without nulls.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public sealed class ReceivedNotification(string title = "", string content = "", Dictionary<string, string>? data = null)
{
    public string Title => title;

    public string Content => content;

    public Dictionary<string, string> Data { get; } = data ?? [];

    public override string ToString() =>
        $"ReceivedNotification:\nTitle: {Title}\nContent: {Content}\nData: {string.Join('\n', Data)}";
}
