namespace Tessary.Client.Core.Frame.Texts;

public static class LongExtensions
{
    /// <summary>Halves go to the even neighbour.</summary>
    public static int RoundBytesToMegaBytesAsInt(this long byteCount) => (int)Math.Round(byteCount / 1024.0 / 1024.0);
}
