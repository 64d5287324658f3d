namespace Tessary.Client.Core.Frame.Files;

/// <summary>
/// Reads a text file in the background. The callback receives the text, or null if the file is missing or cannot be read.
/// </summary>
public sealed class ReadTextFileBackgroundTask(string fileName, Action<string?>? callback)
    : AbstractCallbackBackgroundTask<string?>(callback)
{
    public override string? DoBackgroundWork() => TextUtils.ReadText(fileName);
}
