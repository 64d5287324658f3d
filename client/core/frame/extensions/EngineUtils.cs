namespace Tessary.Client.Core.Frame.Extensions;

public static class EngineUtils
{
    /// <summary>Ends the program after this frame: a desktop has no background to send it to.</summary>
    public static void QuitGame() => Stage.Current.RequestQuit();
}
