namespace Tessary.Client.Core.Frame.Files;

/// <summary>Reads a whole text file. The callback always follows: with null if the file is missing or cannot be read.</summary>
public sealed class ReadTextFileBackgroundTask(string fileName, Action<string?>? callback)
    : AbstractCallbackBackgroundTask<string?>(callback)
{
    public override string? DoBackgroundWork() => TextUtils.ReadText(fileName);
}
