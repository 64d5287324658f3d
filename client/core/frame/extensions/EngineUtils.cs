namespace Tessary.Client.Core.Frame.Extensions;

public static class EngineUtils
{
    /// <summary>Ends the program after this frame.</summary>
    public static void QuitGame() => Stage.Current.RequestQuit();
}
